/*
 * Reads the position through the browser's geolocation, with both functions sharing one promise
 * wrapper. The browser's error codes 1 to 3 match `BairshliinAldaa`, so they pass through
 * unchanged.
 */
import type * as Utasnii from './bairshil';

const KHUGATSAA = 10_000;

const olokh = (songolt: PositionOptions) =>
  new Promise<Utasnii.BairshliinUgugdul>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude }, timestamp }) =>
        resolve({ coords: { latitude, longitude }, timestamp }),
      ({ code, message }) => reject({ code, message }),
      { timeout: KHUGATSAA, ...songolt },
    );
  });

/**
 * The second argument, `asuukhEsekh`, has no effect here.
 */
export const bairshilUnshikh: typeof Utasnii.bairshilUnshikh = (enableHighAccuracy) =>
  olokh({ enableHighAccuracy, maximumAge: 0 });

export const bairshilAjiglakh: typeof Utasnii.bairshilAjiglakh = () =>
  olokh({ enableHighAccuracy: true, maximumAge: KHUGATSAA });
