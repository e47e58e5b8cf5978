/** How to make a screen ready, by route; the navigator knows. */
export const khuudasniiBeldegchid = new Map<string, () => Promise<unknown>>();

/**
 * Ends when a screen can be drawn at once. One that is opened without is empty at first, and on a slow phone that
 * picture alone takes long. Never rejects: a screen that can't be had says so when it is opened.
 */
export async function khuudasBeldye(zam: string): Promise<void> {
  await khuudasniiBeldegchid
    .get(zam)?.()
    .catch(() => {});
}
