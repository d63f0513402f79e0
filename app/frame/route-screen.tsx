import { Component, type ComponentType, type ReactNode, useEffect, useRef, useState } from 'react';
import { reportThrown } from '../core/api/client-errors';
import type { UiLocale } from '../core/engine/account/profile';
import { useAppStore } from '../core/store';
import { loadedRules, loadRules } from '../core/store/rules';
import { hasTextGroups, loadTextGroups } from '../core/text';
import { Spinner } from '../ui/spinner';
import { LoadError } from './load-error';
import styles from './route-screen.module.css';
import { type ScreenMatch, type ScreenRow, screenFor } from './routes';

type Loaded = ComponentType<object>;
type Frame = ComponentType<{ children: ReactNode }>;

const loadedScreens = new Map<ScreenRow, Loaded>();
let frame: Frame | undefined;

const screenOf = (row: ScreenRow) => row.screen ?? loadedScreens.get(row);

async function loadScreen(row: ScreenRow) {
  if (row.load && !loadedScreens.has(row)) {
    loadedScreens.set(row, (await row.load()).default as Loaded);
  }
}

async function loadFrame() {
  frame ??= (await import('./app-frame')).AppFrame;
}

const textsOf = ({ texts = [] }: ScreenRow) => [texts].flat();

const isReady = (row: ScreenRow, locale: UiLocale) =>
  screenOf(row) !== undefined &&
  (!row.load || loadedRules() !== undefined) &&
  (!row.framed || frame !== undefined) &&
  hasTextGroups(locale, ...textsOf(row));

/** Fetches everything that a route's screen needs to be drawn. */
export async function prepareRoute(path: string, locale: UiLocale) {
  const { row } = screenFor(path);
  await Promise.all([
    loadScreen(row),
    row.load && loadRules(),
    row.framed && loadFrame(),
    loadTextGroups(locale, ...textsOf(row)),
  ]);
}

export function RouteFallback() {
  return (
    <div className={styles.fallback}>
      <Spinner />
    </div>
  );
}

interface ScreenGuardProps {
  path: string;
  children: ReactNode;
}

/** Shows the load error when a screen breaks while it is drawn, until the next route. */
class ScreenGuard extends Component<ScreenGuardProps, { brokenPath?: string }> {
  override state: { brokenPath?: string } = {};

  override componentDidCatch(error: unknown) {
    reportThrown(error);
    this.setState({ brokenPath: this.props.path });
  }

  override render() {
    return this.state.brokenPath === this.props.path ? (
      <LoadError cause="generic" onRetry={() => this.setState({ brokenPath: undefined })} />
    ) : (
      this.props.children
    );
  }
}

/** A new screen begins at its title, for the Tab key and for whoever has it read aloud. */
function useFocusOnTitle(path: string, ready: boolean) {
  const shown = useRef(path);
  useEffect(() => {
    if (!ready || shown.current === path) return;
    shown.current = path;
    // A page that was just opened begins at its top by itself, and asking where would hold it up.
    if (navigator.userActivation?.hasBeenActive === false) return;
    // Unless the screen, or a sheet over it, has already chosen a place.
    if (document.activeElement?.closest('main, [role="dialog"]')) return;
    const title = document.querySelector<HTMLElement>('main h1');
    if (!title) return;
    title.tabIndex = -1;
    title.focus({ preventScroll: true });
  }, [path, ready]);
}

interface RouteScreenProps {
  path: string;
  query: URLSearchParams;
  match: ScreenMatch;
}

export function RouteScreen({ path, query, match: { row, params } }: RouteScreenProps) {
  const locale = useAppStore((state) => state.locale);
  const [failedPath, setFailedPath] = useState<string>();
  const [, redraw] = useState(0);
  const ready = isReady(row, locale);
  const failed = failedPath === path;
  useFocusOnTitle(path, ready);

  useEffect(() => {
    if (ready || failed) return;
    let current = true;
    prepareRoute(path, locale).then(
      () => current && redraw((count) => count + 1),
      (error) => {
        reportThrown(error);
        if (current) setFailedPath(path);
      },
    );
    return () => {
      current = false;
    };
  }, [ready, failed, path, locale]);

  if (failed && !ready)
    return <LoadError cause="network" onRetry={() => setFailedPath(undefined)} />;
  if (!ready) return <RouteFallback />;

  const Screen = screenOf(row)!;
  const screen = (
    <ScreenGuard path={path}>
      <Screen key={row.fresh ? path : undefined} {...row.props?.(params, query)} />
    </ScreenGuard>
  );
  const Frame = row.framed && frame;
  return Frame ? <Frame>{screen}</Frame> : screen;
}
