import { renderToString } from 'preact-render-to-string';
import WelcomeScreen from '../app/account/welcome/welcome-screen';
import styles from '../app/account/welcome/welcome-screen.module.css';
import { useAppStore } from '../app/core/store';
import { uiLocales } from '../app/core/text';
import { loadHero } from '../app/ui/art/hero';

const parts = new RegExp(
  `^(?<open><div.*?>)(?<head><header.*</header>)(?<stage><main.*)(?<words><div class="${styles.words}".*)(?<close></main></div>)$`,
  's',
);

/**
 * Renders the welcome screen for the start page. Parts with text appear once per language, marked
 * with `data-for`.
 */
export async function welcomeHtml(): Promise<string> {
  // The page has a server. Without one, the screen would also show a note about the demo.
  Object.assign(globalThis, { OVX_CONFIG: { api: '' } });
  await Promise.all(['humo', 'bitbek', 'lola', 'toti'].map(loadHero));
  const drawn = uiLocales.map(({ id }) => {
    useAppStore.setState({ locale: id });
    const { groups } = parts.exec(renderToString(<WelcomeScreen />)) ?? {};
    if (!groups) throw new Error('The welcome screen has other parts than the start page knows');
    const marked = (part: string) => part.replace(/^<\w+/, `$& data-for="${id}"`);
    return { ...groups, head: marked(groups.head!), words: marked(groups.words!) };
  });
  const { open, stage, close } = drawn[0] as Record<string, string>;
  const all = (part: 'head' | 'words') => drawn.map((screen) => screen[part]).join('');
  return [open, all('head'), stage, all('words'), close].join('');
}
