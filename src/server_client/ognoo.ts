import dayjs from 'dayjs';

export type OgnooUtga = Date | string | number;

/** The phone's local day as "YYYY-MM-DD"; today without an argument. */
export function ognooText(ognoo?: OgnooUtga): string {
  return dayjs(ognoo).format('YYYY-MM-DD');
}

/** Local date and time as "YYYY-MM-DD HH:mm:ss"; now without an argument. */
export function ognooTsagText(ognoo?: OgnooUtga): string {
  return dayjs(ognoo).format('YYYY-MM-DD HH:mm:ss');
}

/** This time tomorrow. */
export function margaash(): Date {
  const udur = new Date();
  udur.setDate(udur.getDate() + 1);
  return udur;
}

/** How long ago a date was. A future or unreadable date comes back as it is. */
export function diffDate<T extends OgnooUtga | null | undefined>(ognoo: T): T | string {
  if (ognoo === null || ognoo === '') return '';
  const secund = dayjs().diff(dayjs(ognoo), 'second', true);
  const udur = Math.trunc(secund / 86400);
  const tsag = Math.trunc((secund / 3600) % 24);
  const minut = Math.trunc((secund / 60) % 60);
  if (udur > 0) return `${udur} өдөр ${tsag} цагийн өмнө.`;
  if (tsag > 0) return `${tsag} цагийн өмнө.`;
  if (minut > 0) return `${minut} минутын өмнө.`;
  if (secund > -1) return `${Math.trunc(secund % 60)} секундийн өмнө.`;
  return ognoo;
}

/** The time between two dates for the debug console; hours are left out. */
export function ognooKhoorondokhKhugatsaagAvya(ekhlekh: OgnooUtga, duusakh: OgnooUtga = new Date()): string {
  const ms = Math.abs(dayjs(duusakh).diff(dayjs(ekhlekh)));
  const khoyorOron = (too: number) => String(Math.trunc(too) % 60).padStart(2, '0');
  return `Хугацаа зарцуулалт : ${khoyorOron(ms / 60000)} : ${khoyorOron(ms / 1000)}.${Math.trunc((ms % 1000) / 100)}`;
}
