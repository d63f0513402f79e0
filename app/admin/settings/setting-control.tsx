import type { PlatformSettings, SettingKey } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { FormField } from '../../ui/form/field';
import { Switch } from '../../ui/form/switch';
import { WholeNumberInput } from '../../ui/form/whole-number-input';
import { CoinPacks } from './coin-packs';
import styles from './setting-control.module.css';
import type { SettingField } from './settings-schema';

type Value = PlatformSettings[SettingKey];

interface SettingControlProps {
  field: SettingField;
  value: Value | undefined;
  error: string | undefined;
  onChange: (value: Value) => void;
}

export function SettingControl({ field, value, error, onChange }: SettingControlProps) {
  const { t } = useI18n<'staff'>();
  const { key, type } = field;
  const label = typeof field.label === 'string' ? t(field.label) : field.label.name;
  const id = `setting-${key}`;
  const text = typeof value === 'object' ? '' : String(value ?? '');

  if (type === 'packs') {
    const packs = Array.isArray(value) ? value : [];
    return <CoinPacks label={label} packs={packs} error={error} onChange={onChange} />;
  }
  if (type === 'bool') {
    return (
      <div className={styles.switch}>
        <b aria-hidden="true">{label}</b>
        <Switch label={label} checked={value === true} onChange={onChange} />
      </div>
    );
  }
  const typed = {
    id,
    value: text,
    onInput: (event: { currentTarget: { value: string } }) => onChange(event.currentTarget.value),
  };
  return (
    <div className={styles.field} data-type={type}>
      <FormField label={label} htmlFor={id} error={error}>
        {type === 'number' && (
          <WholeNumberInput id={id} value={Number(value ?? 0)} onChange={onChange} />
        )}
        {type === 'text' && <input {...typed} autoComplete="off" spellcheck={false} />}
        {type === 'lines' && <textarea {...typed} rows={4} />}
        {type === 'secret' && (
          // `new-password`: otherwise browsers fill in the administrator's own password.
          <input {...typed} type="password" placeholder="••••••" autoComplete="new-password" />
        )}
      </FormField>
    </div>
  );
}
