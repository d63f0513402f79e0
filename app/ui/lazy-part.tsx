import { type ComponentType, useEffect, useState } from 'react';
import { reportThrown } from '../core/api/client-errors';
import { idleMoment } from '../core/device/idle-moment';
import { useAppStore } from '../core/store';
import { hasTextGroups, loadTextGroups } from '../core/text';
import type { TextGroup } from '../i18n/dictionary';

/**
 * A component that is fetched once the page has drawn what it belongs to; until then nothing stands
 * in its place.
 */
export function lazyPart<P extends object>(
  load: () => Promise<{ default: ComponentType<P> }>,
  ...texts: TextGroup[]
): ComponentType<P> {
  let Part: ComponentType<P> | undefined;

  return function LazyPart(props: P) {
    const locale = useAppStore((state) => state.locale);
    const [, redraw] = useState(0);
    const ready = Part !== undefined && hasTextGroups(locale, ...texts);

    useEffect(() => {
      if (ready) return;
      idleMoment()
        .then(() => Promise.all([load(), loadTextGroups(locale, ...texts)]))
        .then(([module]) => {
          Part = module.default;
          redraw((count) => count + 1);
        }, reportThrown);
    }, [ready, locale]);

    return ready && Part ? <Part {...props} /> : null;
  };
}
