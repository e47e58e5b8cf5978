import type { Page } from '@playwright/test';

/** In ms, from the next event of this type to the frame that shows an element with just this text. */
export const paintedAfter = (page: Page, event: 'click' | 'keydown', text: string): Promise<number> =>
  page.evaluate(
    ([type, wanted]) =>
      new Promise<number>((resolve) => {
        let start = 0;
        addEventListener(type!, ({ timeStamp }) => (start = timeStamp), { capture: true, once: true });
        const watcher = new MutationObserver(() => {
          if (!start || !document.evaluate(`//*[text()="${wanted}"]`, document).iterateNext()) return;
          watcher.disconnect();
          requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
        });
        watcher.observe(document.body, { childList: true, subtree: true, characterData: true });
      }),
    [event, text],
  );

export const percentile95 = (times: number[]): number =>
  times.toSorted((a, b) => a - b)[Math.floor(times.length * 0.95)]!;
