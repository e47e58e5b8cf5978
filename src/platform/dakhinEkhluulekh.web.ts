/**
 * Starts the app again by having the browser reload the page.
 */
export function dakhinEkhluulekh(): void {
  location.reload();
}
