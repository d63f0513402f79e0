import { filling, type Proofs } from '../proof';
import { js, page, shell } from '../run-code';

/** Lays out the boxes `a`, `b` and `last` with this style and answers a question about them. */
function boxes(style: string, question: string): Promise<string> {
  return page(
    `<style>* { margin: 0 } main { ${style} }</style><main><p>One</p><p>Two</p><p>Three</p></main>`,
    `const [a, b] = [...document.querySelectorAll('p')].map((box) => box.getBoundingClientRect());
const last = document.querySelector('p:last-child').getBoundingClientRect();
console.log(${question})`,
  );
}

/** A `fetch` that always succeeds, with the same answer to every request. */
const fakeFetch = `const fetch = async () => ({ ok: true, status: 200, json: async () => [1, 2] });\n`;

const printed = ({ snippet }: { snippet: string }) => js(snippet);

export const proofs: Proofs = {
  '0': printed,
  '1/3': filling(
    (html) => page(html, 'console.log(document.querySelector("h1")?.innerText.length > 5)'),
    'true',
  ),
  '1/4': async () =>
    (await page(
      '<h1>Title<p><i>Text',
      'console.log(document.querySelector("i").closest("h1"))',
    )) !== 'null',
  '2/3': ({ snippet }) =>
    page(
      `<style>${snippet}</style><p class="photo">`,
      'console.log(document.querySelector("p").offsetWidth + "px")',
    ),
  '3/0': filling(
    (css) =>
      page(
        `<div style="width: 300px"><img width="800" height="9" style="${css}"></div>`,
        'console.log(document.querySelector("img").offsetWidth)',
      ),
    '300',
  ),
  '3/2': filling(
    (width) =>
      page('', 'console.log(matchMedia("(max-width: 600px)").matches)', {
        width: Number.parseInt(width, 10),
      }),
    'true',
  ),
  '3/3': filling(async (css) => {
    const html = `<style>${css}</style><p class="menu">`;
    const code = 'console.log(getComputedStyle(document.querySelector("p")).display)';
    const seen = await Promise.all([400, 900].map((width) => page(html, code, { width })));
    return seen.join();
  }, 'block,flex'),
  '4': printed,
  '4/0': filling((code) => js(`${code}\nprice = price + 100;\nconsole.log(price);`), '600'),
  '4/1': ({ prompt }) => {
    const comparisons = prompt.match(/\S+ === "5"/g) ?? [];
    return js(`console.log([${comparisons}].join(', '))`);
  },
  '4/3': printed,
  '5': async ({ snippet }) => {
    const html = '<h1 id="title">Old</h1><button id="button">';
    const shown = await page(html, `${snippet}\nbutton.click(); console.log(title.innerText)`);
    if (!snippet.includes(`"${shown}"`)) throw new Error(`the title is «${shown}»`);
    return shown;
  },
  '5/2': filling(
    (name) =>
      page(
        '<p id="review"></p>',
        `review.${name} = '<b>Good</b>'; console.log(document.body.innerText.trim())`,
      ),
    'Good',
  ),
  '5/3': filling((code) => page('<h1>Orvix</h1>', `console.log(${code}.tagName)`), 'H1'),
  '6/2': filling(
    (code) =>
      page(
        '<form id="form"></form>',
        `${code}
let stays;
form.addEventListener('submit', (event) => {
  stays = event.defaultPrevented;
  event.preventDefault();
});
form.requestSubmit();
console.log(stays);`,
      ),
    'true',
  ),
  '7': ({ snippet }) => js(`${fakeFetch}${snippet}`),
  '7/2': ({ snippet }) => js(`${fakeFetch}${snippet}`),
  '7/3': async () =>
    (await page(
      '',
      'try { await fetch("https://lost.example"); } catch { console.log("caught"); }',
    )) === 'caught',
  '8/0': filling(
    (css) =>
      boxes(
        `display: flex; ${css}`,
        'a.left > 0 && a.right === b.left && Math.abs(a.left + last.right - innerWidth) < 1',
      ),
    'true',
  ),
  '8/1': filling(
    (css) =>
      page(
        `<style>main { display: grid; ${css} }</style><main>${'<p>Photo</p>'.repeat(6)}</main>`,
        `const photos = [...document.querySelectorAll('p')].map((p) => p.getBoundingClientRect());
const different = (side) => new Set(photos.map((photo) => Math.round(photo[side]))).size;
console.log(different('top'), different('width'))`,
      ),
    '2 1',
  ),
  '8/3': async () =>
    (await boxes(
      'display: grid; grid-template-columns: 2fr 1fr',
      'Math.round(a.width / b.width)',
    )) === '2',
  '8/4': filling((css) => boxes(`display: flex; ${css}`, 'b.top >= a.bottom'), 'true'),
  '8/5': async ({ parts }) => {
    for (const first of parts) {
      for (const second of parts) {
        if ((await boxes(`${first} ${second}`, 'a.top === b.top')) === 'true')
          return `${first}\n${second}`;
      }
    }
    return '';
  },
  '9': ({ snippet }) => page('', snippet),
  '9/2': filling((code) => js(`const saved = '[7, 8]'; ${code} console.log(cart.length)`), '2'),
  '9/3': () =>
    page(
      '',
      `for (const volume of [7, 5]) localStorage.setItem("volume", volume);
console.log(JSON.stringify(localStorage.getItem("volume")))`,
    ),
  '10': ({ snippet }) => shell(`echo menu > menu.css\n${snippet}`),
  '10/0': async ({ parts }) => {
    for (const first of parts) {
      for (const second of parts) {
        const order = [first, second, ...parts.filter((part) => part !== first && part !== second)];
        if (order.length > 3) continue;
        const tried = `echo menu > menu.css\n${order.join('\n')}\ngit rev-list --count origin/main`;
        const commits = await shell(tried).catch(() => '');
        if (commits.endsWith('2')) return order.join('\n');
      }
    }
    return '';
  },
  '10/5': async ({ parts }) => {
    const between = parts.filter((part) => part !== 'git' && part !== 'search');
    for (const verb of between) {
      for (const option of between) {
        const command = ['git', verb, option, 'search'];
        const branch = await shell(`${command.join(' ')}\ngit branch --show-current`).catch(
          () => '',
        );
        if (branch === 'search') return command.join('\n');
      }
    }
    return '';
  },
  '12': printed,
  '12/0': printed,
  '12/1': printed,
  '12/2': () => js('const prices = [10]; prices.map((n) => n / 2); console.log(prices[0])') === '5',
  '12/3': filling((code) => js(`const prices = [50, 150, 80]; console.log(${code})`), '[50, 80]'),
  '12/5': printed,
  '12/6': ({ spans: [code] }) => js(`console.log(${code})`),
  '13': ({ snippet }) => js(`${fakeFetch}${snippet}\nconsole.log(await loadSongs())`),
  '13/0': ({ snippet }) => js(snippet).replaceAll('\n', ', '),
  '13/2': filling((code) => js(`${fakeFetch}${code}\nconsole.log(news.status)`), '200'),
  '13/3': ({ figures, parts }) => {
    const clock = js(`
const after = (seconds) => new Promise((done) => { setTimeout(done, seconds * 50); });
for (const part of [${parts}]) after(part).then(() => console.log(part));
const [weather, news, map] = [${figures}];
await Promise.all([weather, news].map(after));
await after(map);
console.log('all');`);
    return clock.split('\nall')[0]?.split('\n').at(-1) ?? '';
  },
  '14': ({ snippet }) => page('<p id="box"></p>', snippet),
  '14/4': filling((policy) => {
    const code = `
const refused = [];
document.addEventListener('securitypolicyviolation', (event) => {
  refused.push(new URL(event.blockedURI).host);
});
for (const src of ['/own.js', 'https://maps.example/x.js']) {
  await new Promise((done) => {
    const script = document.createElement('script');
    Object.assign(script, { src, onload: done, onerror: done });
    document.head.append(script);
  });
}
await new Promise((done) => { setTimeout(done, 50); });
console.log(refused.join());`;
    return page('', code, { headers: { 'Content-Security-Policy': policy } });
  }, 'maps.example'),
  '14/6': async ({ given, parts }) => {
    const safe = parts.find((part) => /^(безопасно|xavfsiz|safe)/i.test(part));
    const unsafe = parts.find((part) => part !== safe && !given.includes(part));
    const shown = await Promise.all(
      given.map((code) =>
        page(
          '<p id="box"></p>',
          `const name = '<b>Lola</b>'; ${code}; console.log(document.querySelectorAll('b').length)`,
        ),
      ),
    );
    return shown.map((tags) => (tags === '0' ? safe : unsafe)).join('\n');
  },
  '15/3': filling(
    (html) => page(html, 'console.log(document.querySelector("img").loading)'),
    'lazy',
  ),
};
