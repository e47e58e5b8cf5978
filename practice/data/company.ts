/** The invented company whose back office this is. */
export const company = {
  name: 'Хангай Түгээлт ХХК',
  registration: '9000015',
  address: 'Улаанбаатар хот, Сонгинохайрхан дүүрэг, 20-р хороо, Үйлдвэрийн гудамж 14',
  phone: '77000015',
};

export interface Branch {
  code: string;
  name: string;
  latitude: number;
  longitude: number;
}

export const branches: Branch[] = [
  { code: '001', name: 'Улаанбаатар төв', latitude: 47.9184, longitude: 106.9177 },
  { code: '002', name: 'Дархан салбар', latitude: 49.4867, longitude: 105.9228 },
  { code: '003', name: 'Эрдэнэт салбар', latitude: 49.0279, longitude: 104.0444 },
];

export interface Warehouse {
  code: string;
  name: string;
  branch: string;
  /** A van is a warehouse of the one who drives it. */
  van?: boolean;
}

export const warehouses: Warehouse[] = [
  { code: '101', name: 'Төв агуулах', branch: '001' },
  { code: '102', name: 'Хүйтэн агуулах', branch: '001' },
  { code: '103', name: 'Буцаалтын агуулах', branch: '001' },
  { code: '201', name: 'Дархан агуулах', branch: '002' },
  { code: '301', name: 'Эрдэнэт агуулах', branch: '003' },
  { code: 'M01', name: 'Түгээлтийн машин 1', branch: '001', van: true },
  { code: 'M02', name: 'Түгээлтийн машин 2', branch: '001', van: true },
  { code: 'M03', name: 'Амбаарын машин 3', branch: '001', van: true },
];
