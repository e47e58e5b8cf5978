/** The invented company whose back office this is. */
export const company = {
  name: 'Номгон Зам Түгээлт ХХК',
  registration: '9000015',
  address: 'Улаанбаатар хот, Сонгинохайрхан дүүрэг, 20-р хороо, Үйлдвэрийн гудамж 14',
  phone: '77000015',
  logo: 'baiguullaga/logo.png',
};

/** Branches and warehouses are known by codes that people can read. */
export interface Branch {
  code: string;
  latitude: number;
  longitude: number;
}

export const branches: Branch[] = [
  { code: 'Улаанбаатар', latitude: 47.9184, longitude: 106.9177 },
  { code: 'Дархан', latitude: 49.4867, longitude: 105.9228 },
  { code: 'Эрдэнэт', latitude: 49.0279, longitude: 104.0444 },
];

export interface Warehouse {
  code: string;
  branch: string;
  /** "van" for the stock on a distributor's car, "returns" for what customers gave back. */
  kind: 'main' | 'chilled' | 'returns' | 'regional' | 'van';
}

/** The warehouse that loadings leave from. */
export const MAIN = 'Төв агуулах';

export const warehouses: Warehouse[] = [
  { code: MAIN, branch: 'Улаанбаатар', kind: 'main' },
  { code: 'Хүйтэн агуулах', branch: 'Улаанбаатар', kind: 'chilled' },
  { code: 'Буцаалтын агуулах', branch: 'Улаанбаатар', kind: 'returns' },
  { code: 'Дархан агуулах', branch: 'Дархан', kind: 'regional' },
  { code: 'Эрдэнэт агуулах', branch: 'Эрдэнэт', kind: 'regional' },
  { code: 'Машин 1', branch: 'Улаанбаатар', kind: 'van' },
  { code: 'Машин 2', branch: 'Улаанбаатар', kind: 'van' },
  { code: 'Машин 3', branch: 'Улаанбаатар', kind: 'van' },
];
