import { ORGANISATION } from './settings';

/**
 * The page behind the one address to open. It lays the connection settings of the practice server where the app
 * keeps them and opens the app: in the frame of a phone on a desk, whole on a phone.
 */
export function startPage(host: string): string {
  const settings = { khandakhKhayag: host, baiguullaga: ORGANISATION, chiglel: '' };
  return `<!doctype html>
<html lang="mn">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Түгээлт</title>
<style>
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; background: #dfe5ea; }
  iframe { width: 390px; height: min(844px, calc(100vh - 32px)); border: 10px solid #1d2530; border-radius: 36px; background: #fff; box-sizing: content-box; }
</style>
<script>
  localStorage.setItem('@KhandakhMedeelel', ${JSON.stringify(JSON.stringify(settings))});
  if (innerWidth <= 480) location.replace('/app/');
</script>
<iframe src="/app/" title="Түгээлт" allow="camera; geolocation; clipboard-write"></iframe>
</html>`;
}
