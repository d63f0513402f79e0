import { Plus, Trash2 } from 'lucide-react';
import { settingLimits } from '../../core/engine/admin-panel';
import type { CoinPack } from '../../core/engine/server-config';
import { useI18n } from '../../core/text';
import { Button, IconButton } from '../../ui/button';
import { FormField } from '../../ui/form/field';
import { WholeNumberInput } from '../../ui/form/whole-number-input';
import styles from './coin-packs.module.css';

const columns = [
  { field: 'coins', label: 'admin.packCoins', min: 1 },
  { field: 'price', label: 'admin.packPrice', min: 1 },
  { field: 'bonus', label: 'admin.packBonus', min: 0 },
] as const;

const newPack = (): CoinPack => ({
  id: `p${Date.now().toString(36).slice(-6)}`,
  coins: 500,
  price: 15_000,
});

interface CoinPacksProps {
  label: string;
  packs: CoinPack[];
  error: string | undefined;
  onChange: (packs: CoinPack[]) => void;
}

export function CoinPacks({ label, packs, error, onChange }: CoinPacksProps) {
  const { t } = useI18n<'staff'>();
  return (
    <div className={styles.packs}>
      <FormField label={label} error={error}>
        <div className={styles.head} aria-hidden="true">
          {columns.map(({ field, label }) => (
            <span key={field}>{t(label)}</span>
          ))}
        </div>
        {packs.map((pack) => (
          <div key={pack.id} className={styles.pack}>
            {columns.map(({ field, label, min }) => {
              const value = pack[field] ?? 0;
              return (
                <WholeNumberInput
                  key={field}
                  value={value}
                  max={settingLimits.number}
                  aria-label={t(label)}
                  aria-invalid={error && value < min ? true : undefined}
                  onChange={(number) => {
                    const changed = { ...pack, [field]: number };
                    onChange(packs.map((other) => (other === pack ? changed : other)));
                  }}
                />
              );
            })}
            <IconButton
              label={t('admin.packDelete')}
              onClick={() => onChange(packs.filter((other) => other !== pack))}
            >
              <Trash2 size={20} aria-hidden="true" />
            </IconButton>
          </div>
        ))}
      </FormField>
      <div className={styles.foot}>
        {packs.length < settingLimits.packs && (
          <Button
            size="sm"
            variant="secondary"
            icon={<Plus size={18} aria-hidden="true" />}
            onClick={() => onChange([...packs, newPack()])}
          >
            {t('admin.packAdd')}
          </Button>
        )}
        <p>{t('admin.packHint')}</p>
      </div>
    </div>
  );
}
