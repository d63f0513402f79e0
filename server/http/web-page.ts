import type { UiLocale } from '../../app/core/engine/account/profile';
import { Answer } from './answer';

const policy =
  "default-src 'none'; style-src 'unsafe-inline'; img-src 'self' https: data:; base-uri 'none'";

/** A page outside the application, without scripts. */
export function webPage(
  locale: UiLocale,
  title: string,
  body: string,
  { status = 200, headers = {} } = {},
): Answer {
  const html = `<!doctype html>
<html lang="${locale}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta name="color-scheme" content="dark light">
<title>${escapeHtml(title)} · Orvix Learning</title>
<link rel="icon" href="/mark.svg" type="image/svg+xml">
<style>${style}</style>
<main>
<h1>${escapeHtml(title)}</h1>
${body}
</main>
</html>`;
  return new Answer(html, 'text/html', status, { 'Content-Security-Policy': policy, ...headers });
}

function escapeHtml(text: string): string {
  return text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}

const style = `
:root { --ground: #0d1330; --card: #18225c; --ink: #f2f3fb; --soft: #bcc6ee; --link: #9db0ff }
@media (prefers-color-scheme: light) {
  :root { --ground: #f3f2fa; --card: #fff; --ink: #0a0f2a; --soft: #4b5580; --link: #3b56c9 }
}
body { margin: 0; background: var(--ground); color: var(--ink); font: 500 1rem/1.5 system-ui, sans-serif }
main { max-width: 42rem; margin: 0 auto; padding: 2rem 1rem; overflow-wrap: anywhere }
h1 { font-size: 1.625rem; line-height: 2rem }
h2 { font-size: 1.125rem }
a { color: var(--link) }
dl { display: grid; grid-template-columns: repeat(auto-fit, minmax(9rem, 1fr)); gap: .75rem; margin: 0 }
dl div { background: var(--card); border-radius: 14px; padding: 1rem }
dt { color: var(--soft) }
dd { margin: 0; font-size: 2rem; line-height: 2.5rem; font-weight: 700 }
`;
