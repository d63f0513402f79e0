import './tokens.css';
import './base.css';
import {
  BookOpen,
  Check,
  CircleHelp,
  Pencil,
  Play,
  RotateCcw,
  TriangleAlert,
  Volume2,
} from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { heroDefs, outfitDefs } from '../core/engine/progress/heroes';
import { useAppStore } from '../core/store';
import { loadTextGroups } from '../core/text';
import { Chest } from './art/chest';
import { Confetti } from './art/confetti';
import { TileFrieze } from './art/girih-pattern';
import { Hero, type HeroMood } from './art/hero';
import { accentColorVars, CoinIcon, FlameIcon, HeartIcon, IconTile } from './art/icons';
import { Button, IconButton } from './button';
import { Chip } from './chip';
import { ConfirmDialog } from './confirm-dialog';
import { CountUp } from './count-up';
import { LangChip, LangNote } from './course-languages';
import { EmptyState } from './empty-state';
import { FilterRow } from './filter-chips';
import { loadFonts } from './fonts';
import { FormField } from './form/field';
import { PasswordInput } from './form/password-field';
import { SegmentedControl } from './form/segmented';
import { Switch } from './form/switch';
import styles from './kit-page.module.css';
import { LegalLink } from './legal-link';
import { ProgressBar } from './progress-bar';
import { Sheet } from './sheet';
import { Spinner } from './spinner';
import { TextWithParts } from './text-with-parts';
import { ThemeToggle } from './theme-toggle';
import { ToastStack } from './toast-stack';

// Every part of the kit on one page, for whoever builds screens: /kit.html while `npm run dev` runs.
// The address can set the look: ?theme=light&scale=1.25&kids=1&motion=reduced&perf=low

const colors = {
  surfaces: ['bg', 'surface-1', 'surface-2', 'surface-3', 'line-2', 'night'],
  accents: ['gold', 'turq', 'lapis', 'anor', 'flame', 'violet'],
};

const moods: HeroMood[] = ['idle', 'happy', 'sad', 'wow', 'think'];
const python = '#8E6CFF';

function Part({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section className={styles.part}>
      <h2>{title}</h2>
      {children}
    </section>
  );
}

const Row = ({ children }: { children: ReactNode }) => <div className={styles.row}>{children}</div>;

function Colors() {
  return (
    <Part title="Colours">
      {[colors.surfaces, colors.accents].map((names) => (
        <div className={styles.colors} key={names[0]}>
          {names.map((name) => (
            <div key={name}>
              <div className={styles.color} style={{ background: `var(--${name})` }} />
              {name}
            </div>
          ))}
        </div>
      ))}
    </Part>
  );
}

function Buttons() {
  return (
    <Part title="Buttons">
      <Row>
        <Button>Проверить</Button>
        <Button variant="success">Дальше</Button>
        <Button variant="danger">Выйти</Button>
        <Button variant="lapis">Принять</Button>
      </Row>
      <Row>
        <Button variant="secondary">Ещё</Button>
        <Button variant="ghost">Отмена</Button>
        <Button disabled>Нельзя</Button>
        <Button variant="secondary" disabled>
          Нельзя
        </Button>
      </Row>
      <Row>
        <span style={accentColorVars(python)}>
          <Button variant="course" icon={<Play size={20} fill="currentColor" />}>
            Курс
          </Button>
        </span>
        <Button loading>Входим</Button>
        <Button size="sm">Открыть</Button>
        <Button size="sm" variant="secondary">
          Изменить
        </Button>
        <IconButton label="Изменить имя">
          <Pencil size={20} />
        </IconButton>
        <ThemeToggle />
      </Row>
      <Button size="lg" block icon={<Play size={20} fill="currentColor" />}>
        Продолжить
      </Button>
    </Part>
  );
}

function Fields() {
  const [phone, setPhone] = useState('+998 90 123 45 67');
  const [password, setPassword] = useState('12345');
  const { theme, sound, haptics } = useAppStore((state) => state.settings);
  const { setSettings } = useAppStore.getState();
  return (
    <Part title="Fields and choices">
      <div className={styles.pair}>
        <FormField label="Телефон или логин" hint="Логин выдаёт школа" htmlFor="kit-phone">
          <input
            id="kit-phone"
            value={phone}
            onInput={(event) => setPhone(event.currentTarget.value)}
          />
        </FormField>
        <FormField label="Пароль" error="Не меньше 6 символов" htmlFor="kit-password">
          <PasswordInput
            id="kit-password"
            value={password}
            onChange={setPassword}
            showLabel="Показать пароль"
            hideLabel="Скрыть пароль"
          />
        </FormField>
      </div>
      <Row>
        <SegmentedControl
          label="Тема"
          value={theme}
          onChange={(theme) => setSettings({ theme })}
          options={[
            { value: 'dark', label: 'Тёмная' },
            { value: 'light', label: 'Светлая' },
            { value: 'auto', label: 'Авто' },
          ]}
        />
        <Switch label="Звуки" checked={sound} onChange={(sound) => setSettings({ sound })} />
        <Switch
          label="Вибрация"
          checked={haptics}
          onChange={(haptics) => setSettings({ haptics })}
        />
        <Spinner />
      </Row>
    </Part>
  );
}

function Choices() {
  const [subject, setSubject] = useState('design');
  return (
    <Part title="Filters">
      <FilterRow
        value={subject}
        onChange={setSubject}
        options={[
          { value: 'all', label: 'Все' },
          { value: 'code', label: 'Программирование' },
          { value: 'security', label: 'Безопасность' },
          { value: 'data', label: 'Данные' },
          { value: 'design', label: 'Дизайн' },
          { value: 'languages', label: 'Языки' },
        ]}
      />
    </Part>
  );
}

function Notes() {
  return (
    <Part title="Chips and progress">
      <Row>
        <Chip tone="gold" icon={<CoinIcon size={17} />}>
          +8 монет
        </Chip>
        <Chip tone="ok" icon={<Check size={16} strokeWidth={2.4} />}>
          Пройден
        </Chip>
        <Chip tone="bad" icon={<TriangleAlert size={16} strokeWidth={2.2} />}>
          Неделю нет: 3
        </Chip>
        <Chip>Python</Chip>
        <LangChip langs={['ru', 'uz']} />
        <LangChip langs={['uz']} />
      </Row>
      <LangNote langs={['uz']} main="uz" />
      <LangNote langs={['uz', 'en']} main="uz" compact />
      <div className={styles.pair}>
        <ProgressBar value={64} max={100} label="Цель дня" />
        <div style={accentColorVars('#FF6FA3')}>
          <ProgressBar value={0.38} color="course" label="Дизайн" />
        </div>
        <ProgressBar value={3} max={5} color="gold" label="Задания" />
        <ProgressBar value={2} max={5} thin label="Урок" />
      </div>
    </Part>
  );
}

function Symbols() {
  return (
    <Part title="Icons">
      <Row>
        <IconTile icon="terminal" color="#4D7DFF" size="sm" />
        <IconTile icon="languages" color="#2CC5B4" />
        <IconTile icon="puzzle" color="#22B573" size="lg" />
        <CoinIcon size={32} />
        <HeartIcon size={32} />
        <HeartIcon size={32} empty />
        <FlameIcon size={32} />
        <FlameIcon size={32} off />
        <Chest />
        <Chest open />
        <BookOpen />
        <RotateCcw />
        <Volume2 />
        <CircleHelp />
      </Row>
      <div className={styles.night}>
        <TileFrieze id="kit-frieze" />
        <p>Раздел 1</p>
        <strong>Первые шаги</strong>
      </div>
    </Part>
  );
}

function Overlays() {
  const { toast } = useAppStore.getState();
  const [sheet, setSheet] = useState(false);
  const [asking, setAsking] = useState(false);
  const [burst, setBurst] = useState(0);
  return (
    <Part title="Sheets, toasts, rewards">
      <Row>
        <Button variant="secondary" size="sm" onClick={() => setSheet(true)}>
          Sheet
        </Button>
        <Button variant="secondary" size="sm" onClick={() => setAsking(true)}>
          Dialog
        </Button>
        <Button variant="secondary" size="sm" onClick={() => toast('Сохранено', 'success')}>
          Success
        </Button>
        <Button
          variant="secondary"
          size="sm"
          onClick={() =>
            toast('Нет сети', 'error', { label: 'Повторить', run: () => setBurst(burst + 1) })
          }
        >
          Error
        </Button>
        <Button variant="secondary" size="sm" onClick={() => toast('+25 монет', 'xp')}>
          XP
        </Button>
        <Button variant="secondary" size="sm" onClick={() => toast('Сначала пройди урок 3')}>
          Info
        </Button>
        <Button variant="secondary" size="sm" onClick={() => setBurst(burst + 1)}>
          Confetti
        </Button>
        <strong className={styles.number}>
          <CountUp to={1240 + burst} />
        </strong>
      </Row>
      <Sheet open={sheet} onClose={() => setSheet(false)} label="Сердца">
        <div className={styles.sheet}>
          <h2>Сердца</h2>
          <p>Следующее сердце появится через 12 минут.</p>
          <Button block onClick={() => setAsking(true)}>
            Пополнить
          </Button>
          <Button block variant="ghost" onClick={() => setSheet(false)}>
            Закрыть
          </Button>
        </div>
      </Sheet>
      <ConfirmDialog
        open={asking}
        danger
        title="Выйти из урока?"
        text="Ответы этого урока не сохранятся."
        confirm="Выйти"
        cancel="Остаться"
        onConfirm={() => {
          setAsking(false);
          setSheet(false);
        }}
        onCancel={() => setAsking(false)}
      />
      <Confetti run={burst} />
    </Part>
  );
}

function Mascots() {
  return (
    <Part title="Mascots">
      <div className={styles.mascots}>
        {moods.map((mood) =>
          heroDefs.map(({ id }) => <Hero key={id + mood} id={id} mood={mood} size={96} />),
        )}
        {outfitDefs.map((outfit) =>
          heroDefs.map(({ id }) => (
            <Hero key={id + outfit.id} id={id} mood="happy" outfit={outfit.id} size={96} />
          )),
        )}
      </div>
    </Part>
  );
}

function KitPage() {
  return (
    <main className={styles.page}>
      <h1>Учись каждый день</h1>
      <p>
        <TextWithParts
          text="Короткий урок, одно новое умение. Открой {doc}."
          parts={{ doc: <LegalLink doc="terms" /> }}
        />
      </p>
      <Colors />
      <Buttons />
      <Fields />
      <Choices />
      <Notes />
      <Symbols />
      <Overlays />
      <Part title="Empty state">
        <div className={styles.card}>
          <EmptyState
            hero="bitbek"
            title="Ничего не нашлось"
            text="Попробуй другое слово или убери фильтры."
            action={
              <Button variant="secondary" size="sm">
                Сбросить
              </Button>
            }
          />
        </div>
      </Part>
      <Mascots />
      <ToastStack />
    </main>
  );
}

const wanted = new URLSearchParams(location.search);
const root = document.documentElement;
useAppStore.getState().setSettings({
  theme: wanted.get('theme') === 'light' ? 'light' : 'dark',
  motion: wanted.get('motion') === 'reduced' ? 'reduced' : 'full',
  textScale: wanted.get('scale') === '1.25' ? 1.25 : 1,
});
root.dataset.kids = wanted.get('kids') ?? '0';
root.dataset.perf = wanted.get('perf') ?? 'high';
await loadTextGroups('ru', 'start', 'learner');
createRoot(document.getElementById('root')!).render(<KitPage />);
loadFonts();
