import type { Page } from '@playwright/test';

/**
 * In the page: measures from each reply to a call, once it has been read, to the frame that shows a text. A browser
 * hands a long reply to a slowed down page bit by bit, which is no work of the app's.
 */
function noteReplies([path, pattern]: string[]) {
  // A method, since named functions get a helper at their side that the page doesn't have.
  const watch = {
    firstSight(url: string) {
      if (!url.endsWith(path!)) return;
      const start = performance.now();
      const watcher = new MutationObserver(() => {
        if (!new RegExp(pattern!).test(document.body.textContent ?? '')) return;
        watcher.disconnect();
        requestAnimationFrame(() =>
          setTimeout(() => performance.measure('reply', { start, end: performance.now() })),
        );
      });
      watcher.observe(document.body, { childList: true, subtree: true, characterData: true });
    },
  };
  // The app's requests take both roads.
  Response.prototype.json = async function () {
    const text = await this.text();
    if (this.ok) watch.firstSight(this.url);
    return JSON.parse(text);
  };
  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    this.addEventListener('load', () => this.status === 200 && watch.firstSight(this.responseURL));
    send.call(this, body);
  };
}

/** To be called before the page is opened. Gives a function that waits for the next time, in ms. */
export async function replyToText(page: Page, path: string, pattern: string): Promise<() => Promise<number>> {
  await page.addInitScript(noteReplies, [path, pattern]);
  let seen = 0;
  return async () => {
    const shown = await page.waitForFunction(
      (index) => performance.getEntriesByName('reply')[index]?.duration,
      seen++,
    );
    return (await shown.jsonValue())!;
  };
}
