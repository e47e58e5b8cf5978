import { tuluvAvya } from '#/server_client/tuluv';

/** The login name is the master's code. */
export const masteriinKhochAvya = (): string => tuluvAvya().nevtersenKhereglegch ?? '';
