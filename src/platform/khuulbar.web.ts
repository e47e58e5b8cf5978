/** Browsers have a structuredClone of their own. */
export {};
