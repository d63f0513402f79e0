import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { FormField } from '../ui/form/field';
import styles from './picture-field.module.css';

const largestPicture = 200_000;

const types = ['image/png', 'image/jpeg', 'image/webp'];

const asDataUrl = (file: File) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });

interface PictureFieldProps {
  id: string;
  label: string;
  /** The picture's address, or a picture just picked as a data URL. Empty: none. */
  value: string;
  /** The preview shows the whole picture instead of filling its square. */
  whole?: boolean;
  onChange: (picture: string) => void;
}

export function PictureField({ id, label, value, whole, onChange }: PictureFieldProps) {
  const { t } = useI18n<'staff'>();
  const { toast } = useAppStore.getState();
  const pick = (file: File | undefined) => {
    if (!file) return;
    if (!types.includes(file.type)) toast(t('admin.badImage'), 'error');
    else if (file.size > largestPicture) toast(t('admin.imageTooBig'), 'error');
    else asDataUrl(file).then(onChange, () => toast(t('errors.generic'), 'error'));
  };
  return (
    <FormField label={label} htmlFor={id} hint={t('admin.adImageHint')}>
      <div className={styles.picture}>
        {value && <img src={value} alt="" data-whole={whole} />}
        <label className={styles.pick}>
          <input
            id={id}
            type="file"
            accept={types.join()}
            onChange={({ currentTarget: field }) => {
              pick(field.files?.[0]);
              // Reset, because picking a file of the same name again would fire no event.
              field.value = '';
            }}
          />
          {t('admin.pickImage')}
        </label>
      </div>
    </FormField>
  );
}
