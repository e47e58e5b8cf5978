import type { Page } from '@playwright/test';

/**
 * From the next tap to the screen that shows a text, in ms. With the path of a call, the time between its question and
 * its answer doesn't count. The text is a pattern.
 */
export const tapToText = (page: Page, text: string, path?: string): Promise<number> =>
  page.evaluate(
    ([pattern, calledPath]) =>
      new Promise<number>((resolve) => {
        const wanted = new RegExp(pattern!);
        if (wanted.test(document.body.textContent ?? ''))
          throw new Error(`${pattern} is there before the tap`);
        const earlier = performance.getEntriesByType('resource').length;
        let tap = 0;
        document.addEventListener('click', () => (tap ||= performance.now()), { capture: true, once: true });
        const watcher = new MutationObserver(() => {
          if (!tap || !wanted.test(document.body.textContent ?? '')) return;
          watcher.disconnect();
          requestAnimationFrame(() =>
            setTimeout(() => {
              const shown = performance.now() - tap;
              if (!calledPath) return resolve(shown);
              // Refused at first, the request is sent again with a new token.
              const requests = performance
                .getEntriesByType('resource')
                .slice(earlier)
                .filter(({ name }) =>
                  new URL(name).pathname.endsWith(calledPath),
                ) as PerformanceResourceTiming[];
              resolve(shown - (requests.at(-1)!.responseEnd - requests[0]!.startTime));
            }),
          );
        });
        watcher.observe(document.body, { childList: true, subtree: true, characterData: true });
      }),
    [text, path] as const,
  );
