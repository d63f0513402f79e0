import { Copy } from 'lucide-react';
import { copyText } from '../core/device/actions';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { Button } from './button';
import styles from './link-to-copy.module.css';

interface LinkToCopyProps {
  label: string;
  url: string;
  disabled?: boolean;
}

/** A link and its copy button, without a box around them: the row may hold other buttons. */
export function LinkToCopy({ label, url, disabled }: LinkToCopyProps) {
  const { t } = useI18n();
  const copy = async () => {
    const { toast } = useAppStore.getState();
    if (await copyText(url)) toast(t('common.copied'), 'success');
    else toast(url);
  };
  return (
    <>
      <input
        className={styles.link}
        aria-label={label}
        value={url}
        readOnly
        onFocus={(event) => event.currentTarget.select()}
      />
      <Button
        variant="secondary"
        size="sm"
        icon={<Copy size={18} aria-hidden="true" />}
        disabled={disabled}
        onClick={copy}
      >
        {t('common.copy')}
      </Button>
    </>
  );
}
