/** As fast as a thumb flings a list, in px a second. */
export const FLING = 10_000;

/**
 * In the page: scrolls to the end, or for 30 s, and gives the share of frames that took longer than one refresh of the
 * screen, in per cent, and the time of a frame, in ms.
 */
export async function scroll(speed: number): Promise<{ late: number; frame: number }> {
  const list = Array.from(document.querySelectorAll('div')).find(
    ({ scrollHeight, clientHeight }) => scrollHeight > clientHeight * 10,
  )!;
  const start = performance.now();
  let [last, frames, late] = [start, 0, 0];
  while (list.scrollTop + list.clientHeight < list.scrollHeight - 1 && last - start < 30_000) {
    const now = await new Promise<number>(requestAnimationFrame);
    frames++;
    // The clock of the frames wavers by a fraction of a millisecond.
    if (now - last > 16.7 + 1) late++;
    last = now;
    list.scrollTop = ((now - start) / 1000) * speed;
  }
  return { late: (late / frames) * 100, frame: (last - start) / frames };
}
