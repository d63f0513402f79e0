import { filling, type Proof, type Proofs, type ProofTexts } from '../proof';
import { shell } from '../run-code';

/** A second commit with a menu. */
const withMenu = `echo Tea > menu.html
git add menu.html
git commit --quiet -m Menu
`;

/** The branch `menu` has a commit of its own, and so has `main`; the learner is on `main`. */
const withBranch = `git switch --quiet -c menu
${withMenu}git switch --quiet main
echo Footer >> index.html
git commit --quiet -am Footer
`;

/** The branches `menu`, which the learner is on, and `main` have changed the same line. */
const withConflict = `git switch --quiet -c menu
echo Menu > index.html
git commit --quiet -am Menu
git switch --quiet main
echo Cafe > index.html
git commit --quiet -am Cafe
git switch --quiet menu
`;

/** Somebody else's copy of the repository, in which these commands are run. */
const teammate = (commands: string) =>
  `(cd .. && git clone --quiet origin.git friend && cd friend && ${commands})\n`;

/** The order of all parts in which the commands show this; more than one if it isn't the only one. */
function inOrder(run: (commands: string[]) => string, shown: string): Proof {
  return async ({ parts }) => {
    const right: string[] = [];
    for (const order of ordersOf(parts)) {
      const result = await shell(run(order)).catch(() => '');
      if (result === shown) right.push(order.join('\n'));
    }
    return right.join('\n');
  };
}

function ordersOf(parts: string[]): string[][] {
  if (parts.length === 0) return [[]];
  return parts.flatMap((part) =>
    ordersOf(parts.filter((other) => other !== part)).map((order) => [part, ...order]),
  );
}

/** The only option that names this file. */
const naming =
  (commands: string): Proof =>
  async ({ parts }) => {
    const shown = await shell(commands);
    return parts.filter((part) => part.includes(shown)).join('\n');
  };

/** The prompt says which command, or which option of it, is typed in each case; gives the cases that show this. */
function typedIn(run: (command: string) => Promise<string>, shown: string): Proof {
  return async ({ prompt, parts }) => {
    const said = prompt.toLowerCase();
    const results = await Promise.all(
      parts.map((part) => {
        const behind = said.slice(said.indexOf(part.toLowerCase()));
        const [command = ''] = /git [a-z]+( [a-z]+\.html| --[a-z]+)?|--[a-z-]+/.exec(behind) ?? [];
        return run(command).catch(() => ''); // It doesn't run at all.
      }),
    );
    return parts.filter((_, i) => results[i] === shown).join('\n');
  };
}

/** Whoever says this in the prompt. */
function whoSays({ prompt, parts }: ProofTexts, words: RegExp): string {
  const before = prompt.slice(0, prompt.search(words));
  return parts.toSorted((a, b) => before.lastIndexOf(b) - before.lastIndexOf(a))[0] ?? '';
}

/** Whether the commands print this. */
const shows = (commands: string, text: string) => async () =>
  (await shell(commands)).includes(text);

/** The commands of an example whose other lines are the file `.gitignore`; these files are ignored. */
function withIgnored(setup: string, files: string, tracked = ''): Proof {
  return async ({ snippet }) => {
    const lines = snippet.split('\n');
    const isCommand = (line: string) => line.startsWith('git ');
    const ignoring = lines.filter((line) => !isCommand(line)).join('\n');
    const shown = await shell(`${setup}cat > .gitignore <<'END'
${ignoring}
END
git check-ignore --no-index ${files} ${tracked} || true
echo ---
${lines.filter(isCommand).join('\n')}`);
    const [ignored = ''] = shown.split('\n---');
    if (ignored !== files.replaceAll(' ', '\n')) throw new Error(`ignores only «${ignored}»`);
    return shown;
  };
}

export const proofs: Proofs = {
  '0/1': async ({ parts }) => {
    const shown = await shell(`${withMenu}cp -r . ../stick; cd ../stick; ls; git log --format=%s`);
    return shown === 'index.html\nmenu.html\nMenu\nStart'
      ? parts.filter((part) => /зел|yashil|green/i.test(part)).join('\n')
      : '';
  },
  // She can't make commits without a server: refuted by one.
  '0/2': async () =>
    !(await shell('git remote remove origin\necho 1 > a; git add a; git commit -m More')).includes(
      'More',
    ),
  '1': ({ snippet }) => shell(`mkdir ../new && cd ../new && echo 1 > index.html\n${snippet}`),
  '1/0': typedIn(
    (command) => shell(`mkdir ../songs && cd ../songs\n${command} > ../shown\nls -d .git`),
    '.git',
  ),
  '1/1': inOrder(
    ([first = '', ...rest]) => `echo Tea > menu.html
${first} | grep -c Untracked
${rest.join(' --quiet\n').replace('add menu.html --quiet', 'add menu.html')} --quiet
git ls-files menu.html`,
    '1\nmenu.html',
  ),
  '1/2': async ({ parts }) => {
    const price = await shell(`echo 4000 > menu.html; git add menu.html; git commit --quiet -m Menu
for price in 5000 6000; do echo $price > menu.html; git add menu.html; done
echo 7000 > menu.html
git commit --quiet -m Price
git show HEAD:menu.html`);
    return parts.filter((part) => part.replace(/\D/g, '') === price).join('\n');
  },
  '1/3': filling(
    (command) =>
      shell(`echo 1 > style.css; git add .; git commit --quiet -m Style
echo Tea > menu.html; git add menu.html; echo 2 >> style.css
${command} > ../shown
git rev-list --count HEAD
git show --name-only --format=tformat:%s | xargs`),
    '3\nMenu menu.html',
  ),
  '1/4': shows(`${withMenu}echo Coffee > menu.html; git status`, 'modified:   menu.html'),
  '2': withIgnored('', 'node_modules/a .env error.log', 'index.html'),
  '2/0': filling(
    (command) => shell(`${withMenu}${command}`),
    (shown) => /Author: Lola.*Date:.*Menu/s.test(shown),
  ),
  '2/1': async ({ parts }) => {
    const shown = await shell(`${withMenu}echo Coffee >> menu.html
sed -i 's/Tea/Tea 5000/' menu.html; sed -i 's/Coffee/Coffee 9000/' menu.html
git diff | grep '^+[A-Z]'`);
    return shown === '+Tea 5000\n+Coffee 9000'
      ? parts.filter((part) => /обе|ikkala|both/i.test(part)).join('\n')
      : '';
  },
  '2/2': async () =>
    !(await shell('echo .env > .gitignore; echo 1 > .env; git add .; git ls-files')).includes(
      '.env',
    ),
  '2/4': async ({ parts }) => {
    for (const name of parts) {
      const files = await shell(`echo a.log > ${name}; echo 1 > a.log; git add .; git ls-files`);
      if (!files.includes('a.log')) return name;
    }
    return '';
  },
  '2/5': filling(
    (command) => shell(`${withMenu}${command}`),
    (shown) => /^\w+ Menu\n\w+ Start$/.test(shown),
  ),
  '3': ({ snippet }) =>
    shell(`${withMenu}echo Broken > menu.html
${snippet.replace('4f2a91c', 'HEAD')}
test ! -e menu.html`),
  '3/0': filling(
    (command) =>
      shell(`for colour in white green; do
echo $colour > style.css; git add .; git commit --quiet -m $colour; done
echo red > style.css
${command} > ../shown
cat style.css`),
    'green',
  ),
  '3/1': filling((command) => {
    const commits = { '1d95b60': 'HEAD~2', '4f2a91c': 'HEAD~1', '8c03e7b': 'HEAD' };
    const [name = '', commit = ''] =
      Object.entries(commits).find(([hash]) => command.includes(hash)) ?? [];
    return shell(`for name in menu prices address; do
echo $name > $name; git add .; git commit --quiet -m $name; done
git push --quiet
${command.replace(name, commit)} > ../shown
git push --quiet
git ls-tree --name-only origin/main`);
  }, 'address\nindex.html\nmenu'),
  '3/2': async () => {
    const left = await shell(`echo Work >> index.html
git reset --quiet --hard
cat index.html
git fsck --lost-found`);
    return left === '<h1>Orvix</h1>';
  },
  '3/4': filling(
    async (sentence) => {
      const [, command = ''] = /git (\w+)/.exec(sentence) ?? [];
      return shell(`${withMenu}git ${command} HEAD > ../shown; git log --format=%s`);
    },
    (shown) => /^Revert "Menu"\n+Menu\nStart$/.test(shown),
  ),
  '3/5': filling(
    (command) =>
      shell(`${withMenu}echo Old > style.css; git add .; git commit --quiet -m Style
echo Work > menu.html; echo Cat > style.css
${command} > ../shown
cat menu.html style.css`),
    'Work\nOld',
  ),
  '4': ({ snippet }) =>
    shell(`${snippet.replace(/^#.*$/m, withMenu)}
git branch --show-current | grep main
git ls-files | grep menu.html`),
  '4/0': async (texts) => {
    const site = await shell(`git switch --quiet -c design
echo New > index.html; git commit --quiet -am New
git switch --quiet main
cat index.html`);
    return site === '<h1>Orvix</h1>' ? whoSays(texts, /main/) : '';
  },
  '4/1': filling(
    (command) => shell(`git branch menu\n${command} > ../shown 2>&1\ngit branch --show-current`),
    'tea',
  ),
  '4/2': inOrder(
    (order) => `echo Tea >> index.html; git add index.html
${order.map((command) => `${command} > ../shown 2>&1`).join('\n')}
git branch --show-current
git log -1 --format=%s main
git reflog --format=%gs main | head -1`,
    'main\nMenu\nmerge menu: Fast-forward',
  ),
  '4/3': async () => {
    const commits = `git switch --quiet -c search
for name in One Two; do echo $name > $name; git add .; git commit --quiet -m $name; done
git switch --quiet main
git merge --quiet search
git log --format=%s main`;
    return (await shell(commits)) === 'Two\nOne\nStart';
  },
  '4/5': filling(
    (command) => shell(`${withBranch}${command} > ../shown 2>&1\ngit ls-tree --name-only main`),
    'index.html\nmenu.html',
  ),
  '5': async ({ snippet }) => {
    const lines = snippet.split('\n');
    const [marked, commands] = [lines.slice(0, 5).join('\n'), lines.slice(5).join('\n')];
    const [, ours = '', , theirs = ''] = lines;
    const commit = (line: string) =>
      `echo '${line}' > cafe.py; git add .; git commit --quiet -m Name\n`;
    const shown = await shell(`${commit('title = ""')}git switch --quiet -c menu
${commit(theirs)}git switch --quiet main
${commit(ours)}git merge menu > ../shown || true
cat cafe.py
echo '${ours}' > cafe.py
${commands}
git log --merges --format=tformat:merged`);
    if (!shown.startsWith(`${marked}\n`) || !shown.endsWith('merged')) throw new Error(shown);
    return shown;
  },
  '5/0': naming(`for name in menu hours price about; do echo Coffee > $name.txt; done
echo 9 > hours.txt; git add .; git commit --quiet -m Files
git switch --quiet -c lola
echo Tea > menu.txt; echo 8 > hours.txt; echo 5000 > price.txt; git commit --quiet -am Lola
git switch --quiet main
echo Tea > menu.txt; echo 10 > hours.txt; echo Cafe > about.txt; git commit --quiet -am Jasur
git merge lola > ../shown || true
git diff --name-only --diff-filter=U`),
  '5/1': shows(
    `${withConflict}git merge main > ../shown || true
echo Menu > index.html
git add index.html
git commit --quiet -m Merge
git status`,
    'nothing to commit',
  ),
  '5/2': naming(`${withConflict}git merge main > ../shown || true
grep --count --invert-match --word-regexp -e Menu -e Cafe index.html`),
  '5/4': filling(async (sentence) => {
    const command = /git \w+/.exec(sentence)?.[0];
    return shell(`${withConflict}git merge main > ../shown || true
echo Menu > index.html
${command} index.html > ../shown
git commit --quiet -m Merge
git log -1 --format=%s`);
  }, 'Merge'),
  // Git has damaged the file: refuted by both versions, which are in it.
  '5/5': async () => {
    const file = await shell(`${withConflict}git merge main > ../shown || true; cat index.html`);
    return !(file.includes('Menu') && file.includes('Cafe'));
  },
  '6': ({ snippet }) =>
    shell(`cd ..
git config --global url."$PWD/origin.git".insteadOf https://code.example/lola/cafe.git
${snippet}`),
  '6/0': filling((option) => {
    const [temur = '', lola = ''] = option.match(/git [a-z]+/g) ?? [];
    return shell(`${teammate('echo 1 > a && git add a && git commit --quiet -m News && git push --quiet')}${temur} > ../shown 2>&1
git log -1 --format=%s origin/main
git log -1 --format=%s
mkdir ../new && cd ../new
${lola} ../origin.git . > ../shown 2>&1
git log --format=%s | tail -1`);
  }, 'News\nStart\nStart'),
  '6/1': typedIn(
    (command) =>
      shell(`${withMenu}${command} > ../shown 2>&1\ngit -C ../origin.git log --format=%s`),
    'Menu\nStart',
  ),
  '6/3': () => shell(`${teammate('git remote')}`),
  '6/4': async () => {
    const news = `${teammate('echo 1 > a && git add a && git commit --quiet -m News && git push --quiet')}`;
    const [together, apart] = await Promise.all([
      shell(`${news}git pull --quiet; git log --format=%s`),
      shell(`${news}git fetch --quiet; git merge --quiet origin/main; git log --format=%s`),
    ]);
    return together === apart && apart === 'News\nStart';
  },
  '6/5': filling(
    (command) =>
      shell(`${withMenu}${command} > ../shown 2>&1\ngit -C ../origin.git log -1 --format=%s`),
    'Menu',
  ),
  '8': ({ snippet }) =>
    shell(`${withConflict}git push --quiet -u origin main menu
${snippet
  .replace('git rebase origin/main', '$& || true')
  .replace(/^#.*$/m, 'echo Both > index.html')}
git log --format=%s origin/menu | tr '\\n' ' ' | grep 'Menu Cafe Start'`),
  '8/0': async ({ parts }) => {
    const orderAfter = (command: string) =>
      shell(`git branch menu
commit() {
  git switch --quiet $1; echo $2 > $2; git add .
  GIT_COMMITTER_DATE="2040-01-01 $3:00" git commit --quiet -m $2
}
commit menu Tea 08; commit main Soup 12; commit menu Cake 18
GIT_COMMITTER_DATE='2040-01-01 20:00' ${command} > ../shown 2>&1
git log --reverse --format=%s | tail -n +2 | paste -sd , | sed 's/,/, /g'`);
    const [merged, rebased] = await Promise.all(
      ['git merge main', 'git rebase main'].map(orderAfter),
    );
    return merged?.startsWith('Tea, Soup, Cake, Merge')
      ? parts.filter((part) => part === rebased).join('\n')
      : '';
  },
  // It doesn't get in Lola's way: refuted by what she pulls.
  '8/1': async () => {
    const commits = await shell(`git switch --quiet -c menu
${withMenu}git push --quiet -u origin menu
${teammate('git switch --quiet menu')}git switch --quiet main
echo Cafe > index.html; git commit --quiet -am Cafe
git switch --quiet menu; git rebase --quiet main; git push --quiet --force-with-lease
cd ../friend; git pull --quiet --no-rebase; git log --format=%s`);
    return commits.split('\n').filter((subject) => subject === 'Menu').length === 1;
  },
  '8/2': filling(
    (command) =>
      shell(`for name in One Two Three; do echo $name > $name; git add .; git commit --quiet -m $name; done
GIT_SEQUENCE_EDITOR='grep -c ^pick' ${command} 2> ../shown`),
    '3',
  ),
  '8/3': typedIn(async (typed) => {
    const rewritten = `git switch --quiet -c menu
${withMenu}git push --quiet -u origin menu
git commit --quiet --amend -m Rewritten
`;
    const commit =
      'git switch --quiet menu && echo 1 > a && git add a && git commit --quiet -m Friend';
    const after = `git push ${typed.replace('git push', '')} > ../shown 2>&1 || true\ngit -C ../origin.git log -1 --format=%s menu`;
    const [alone, together] = await Promise.all([
      shell(`${rewritten}${after}`),
      shell(`${rewritten}${teammate(`${commit} && git push --quiet`)}${after}`),
    ]);
    return `${alone} ${together}`;
  }, 'Rewritten Friend'),
  '8/4': inOrder(
    (order) => `${withConflict}
${order
  .map((step) => (step.startsWith('git ') ? `${step} > ../shown 2>&1` : 'echo Both > index.html'))
  .map((command) => command.replace(/^git rebase main.*/, '$& || true'))
  .join('\n')}
git status --short
git log --format=%s menu
git show menu:index.html`,
    'Menu\nCafe\nStart\nBoth',
  ),
  '8/6': typedIn(
    (option) =>
      shell(`${withConflict}git rebase main > ../shown 2>&1 || true
git rebase ${option} > ../shown 2>&1
git branch --show-current
git log --format=%s
cat index.html`),
    'menu\nMenu\nStart\nMenu',
  ),
  '9': ({ snippet }) =>
    shell(`git switch --quiet -c fix
echo Price > price.txt; git add .; git commit --quiet -m Price
git switch --quiet -c menu main
${withMenu}echo Half > menu.html
${snippet.replace('4f2a91c', 'fix')}
git show main:price.txt
cat menu.html | grep Half`),
  '9/0': typedIn(
    (command) =>
      shell(`${withMenu}git switch --quiet -c menu
echo Half > menu.html
${command} > ../shown
git switch --quiet main
cat menu.html
git switch --quiet menu
git stash pop > ../shown
cat menu.html`),
    'Tea\nHalf',
  ),
  '9/1': async ({ parts }) => {
    const commits = await shell(`git switch --quiet -c release
${withMenu}git switch --quiet main
for name in Soup Salad Pizza; do echo $name > $name; git add .; git commit --quiet -m $name; done
git switch --quiet release
git cherry-pick main~1 > ../shown
git log --format=%s`);
    return commits === 'Salad\nMenu\nStart'
      ? parts.filter((part) => /^Menu \S+ Salad$/.test(part)).join('\n')
      : '';
  },
  '9/2': async () => {
    const lost = `for name in One Two; do echo $name > $name; git add .; git commit --quiet -m $name; done
git reset --quiet --hard HEAD~2
git branch found $(git reflog --format=%h | sed -n 2p)
git log --format=%s found`;
    return (await shell(lost)) === 'Two\nOne\nStart';
  },
  '9/3': filling(
    (command) =>
      shell(`echo Half > index.html; git stash --quiet\n${command} > ../shown\ncat index.html`),
    'Half',
  ),
  '9/5': naming(`for name in Cake Milk Tea Coffee; do
git commit --quiet --allow-empty -m $name; done
git log -1 --format=%s HEAD@{2}`),
  '10': withIgnored(
    'echo 1 > .env; git add .env; git commit --quiet -m Env\n',
    'node_modules/a dist/a error.log .env .env.local',
    '.env.example src/a.js',
  ),
  '10/0': async (texts) => {
    const setup =
      'echo 1 > .env; git add .env; git commit --quiet -m Env; echo .env > .gitignore\n';
    const changed = await shell(`${setup}echo 2 > .env; git status --short .env`);
    const untracked = await shell(
      `${setup}git rm --quiet --cached .env; git commit --quiet -m Out; echo 2 > .env; git status --short .env`,
    );
    // It shows only while Git follows the file.
    return changed && !untracked ? whoSays(texts, /следит|kuzataveradi|follows/) : '';
  },
  // The key can be used on: refuted by the history, which shows it.
  '10/1': async () =>
    !(
      await shell(`echo secret-key > key; git add key; git commit --quiet -m Key
git rm --quiet key; git commit --quiet -m Delete; git push --quiet
git -C ../origin.git log -p`)
    ).includes('secret-key'),
  '10/2': naming(`printf '.env.*\\n!.env.demo\\n' > .gitignore
for name in local example demo test; do echo 1 > .env.$name; done
git add .; git ls-files '.env*'`),
  '10/4': filling(
    (command) =>
      shell(`export GIT_EDITOR='echo First >'\n${command} > ../shown\ngit cat-file -t v1.2.0`),
    'tag',
  ),
  // Numbers are read as 2.9 and 3; the middle one goes up and the last one starts again.
  '10/6': ({ figures: [release = 0] }) => {
    const [major, minor] = String(release).split('.').map(Number);
    return `${major}.${(minor ?? 0) + 1}.0`;
  },
};
