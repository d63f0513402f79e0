import { ArrowLeft, Cloud, CloudCheck, Eye, TriangleAlert } from 'lucide-react';
import type { SaveState } from '../../core/course-writer';
import { studioPathFor } from '../../core/engine/account/profile';
import type { StudioCourseCard } from '../../core/engine/studio/course-card';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button, IconButton } from '../../ui/button';
import { goBack } from '../../ui/router';
import { StatusChip } from '../../ui/status-chip';
import styles from './editor-head.module.css';

const icons = { saved: CloudCheck, dirty: Cloud, saving: Cloud, error: TriangleAlert };

/** Milliseconds that the back button waits for the last save, which goes on without the editor. */
const longestWait = 1500;

interface EditorHeadProps {
  title: string;
  card: StudioCourseCard;
  saveState: SaveState;
  save: () => Promise<boolean>;
  onPreview: () => void;
}

export function EditorHead({ title, card, saveState, save, onPreview }: EditorHeadProps) {
  const { t } = useI18n<'studio'>();
  const role = useAppStore((state) => state.profile?.role);
  const Icon = icons[saveState];
  const { run } = useOneRequest();
  const leave = () => {
    const wait = new Promise((resolve) => setTimeout(resolve, longestWait));
    const home = () => goBack(studioPathFor(role));
    return run(() => Promise.race([save(), wait]), home, home);
  };
  return (
    <header className={styles.head}>
      <IconButton label={t('common.back')} onClick={leave}>
        <ArrowLeft size={24} aria-hidden="true" />
      </IconButton>
      <div className={styles.course}>
        <h1>{title || t('studio.untitled')}</h1>
        <div className={styles.facts}>
          <div className={styles.status}>
            <StatusChip c={card} />
          </div>
          <p className={styles.state} data-state={saveState}>
            <Icon size={20} aria-hidden="true" />
            <span>{t(`studio.save.${saveState}`)}</span>
          </p>
        </div>
      </div>
      <IconButton className={styles.eye} label={t('studio.preview')} onClick={onPreview}>
        <Eye size={24} aria-hidden="true" />
      </IconButton>
      <Button
        className={styles.preview}
        size="sm"
        variant="secondary"
        icon={<Eye size={20} aria-hidden="true" />}
        onClick={onPreview}
      >
        {t('studio.preview')}
      </Button>
    </header>
  );
}
