import { useRef } from 'react';
import { useI18n } from '../../core/text';
import { useChosenInView } from '../../ui/chosen-in-view';
import mark from '../../ui/star-mark.module.css';
import { ChoiceRow, choiceRole } from '../../ui/tabs';
import styles from './editor-tabs.module.css';

const tabs = ['content', 'about', 'langs', 'publish'] as const;
export type EditorTab = (typeof tabs)[number];

interface EditorTabsProps {
  /** The id of the panel that the tabs switch. */
  panel: string;
  tab: EditorTab;
  onChange: (tab: EditorTab) => void;
  languages: number;
  issues: number;
}

export function EditorTabs({ panel, tab, onChange, languages, issues }: EditorTabsProps) {
  const { t } = useI18n<'studio'>();
  const row = useRef<HTMLDivElement>(null);
  useChosenInView(row, tab);
  return (
    <ChoiceRow className={styles.tabs} label={t('studio.title')} panel={panel} box={row}>
      {tabs.map((id) => (
        <button
          key={id}
          type="button"
          data-id={id}
          {...choiceRole(panel, id, id === tab)}
          onClick={() => onChange(id)}
        >
          {t(`studio.tab.${id}`)}
          {id === 'langs' && ` · ${languages}`}
          {id === 'publish' && issues > 0 && (
            <span className={mark.star} role="img" aria-label={String(issues)} />
          )}
        </button>
      ))}
    </ChoiceRow>
  );
}
