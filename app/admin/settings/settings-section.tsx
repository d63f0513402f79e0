import { Save } from 'lucide-react';
import { useEffect, useState } from 'react';
import { ApiError } from '../../core/api/api-client';
import { call } from '../../core/api/call';
import type { PlatformSettings } from '../../core/engine/admin-panel';
import { isRecord } from '../../core/engine/read-data';
import type { CoinPack } from '../../core/engine/server-config';
import { useFetched } from '../../core/fetched';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { Form, useForm } from '../../ui/form/form';
import { errorCode, toastError } from '../../ui/form/form-errors';
import { formatNumber } from '../../ui/format';
import { PageWait } from '../../ui/page-data';
import { SettingControl } from './setting-control';
import { settingsSchema } from './settings-schema';
import styles from './settings-section.module.css';

type Changes = Partial<PlatformSettings>;

/** Drops the typed fields that somebody else has changed since the form was loaded. */
function withoutChanged<All extends object>(typed: Partial<All>, before: All, now: All) {
  const isSame = (key: string) => {
    const [old, current] = [before, now].map((all) => JSON.stringify(all[key as keyof All]));
    return old === current;
  };
  const kept = Object.entries(typed).filter(([key]) => isSame(key));
  return Object.fromEntries(kept) as Partial<All>;
}

/** Three-way merge, pack by pack: `now` is the list that somebody else has saved since `before`. */
function mergePacks(typed: CoinPack[], before: CoinPack[], now: CoinPack[]): CoinPack[] {
  const find = (packs: CoinPack[], { id }: CoinPack) => packs.find((pack) => pack.id === id);
  const kept = now.flatMap((pack) => {
    const [own, old] = [find(typed, pack), find(before, pack)];
    if (own) return { ...pack, ...withoutChanged(own, old ?? pack, pack) };
    return old ? [] : pack;
  });
  return [...kept, ...typed.filter((pack) => !find([...before, ...now], pack))];
}

/** Platform settings that take effect at once, without a restart of the server. */
export function SettingsSection() {
  const { t, locale } = useI18n<'staff'>();
  const { toast, fetchConfig } = useAppStore.getState();
  // Loaded once: a change is compared with the settings that it began with.
  const { data, replace, ...fetching } = useFetched('settings', () =>
    call('GET /api/admin/settings'),
  );
  const [changes, setChanges] = useState<Changes>({});
  const { form, busy, errors, showErrors, clearErrors, run } = useForm<string>();
  const isChanged = Object.keys(changes).length > 0;

  // The save bar appears with the first change, and must not cover the field that is being edited.
  useEffect(() => {
    if (isChanged) document.activeElement?.scrollIntoView({ block: 'nearest' });
  }, [isChanged]);

  if (!data) return <PageWait {...fetching} />;
  // Saving sends the whole object back, also `revision`, which no field shows.
  const stored = data.settings;
  const settings: PlatformSettings = { ...stored, ...changes };

  const refused = (error: unknown) => {
    const answer = error instanceof ApiError ? error.data : undefined;
    if (isRecord(answer) && typeof answer.key === 'string') {
      const bounds = Array.isArray(answer.bounds) ? answer.bounds : [];
      const [from, to] = bounds.map((bound) => formatNumber(Number(bound), locale));
      const message = from && to ? t('admin.badNumber', { from, to }) : t('admin.badSetting');
      showErrors({ [answer.key]: message });
    } else {
      toastError(t, error);
    }
  };
  /** If somebody else has saved meanwhile, nothing is saved: resolves to their settings. */
  const send = async () => {
    try {
      return { ...(await call('PUT /api/admin/settings', { body: settings })), isSaved: true };
    } catch (error) {
      if (errorCode(error) !== 'outdated') throw error;
      return { ...(await call('GET /api/admin/settings')), isSaved: false };
    }
  };
  const save = () => {
    showErrors({});
    return run(
      send,
      ({ isSaved, ...answer }) => {
        replace(answer);
        if (isSaved) {
          setChanges({});
          toast(t('admin.saved'), 'success');
          // The administrator's own app uses the settings too, such as prices in the shop.
          void fetchConfig();
        } else {
          const { coinPacks } = changes;
          setChanges({
            ...withoutChanged(changes, stored, answer.settings),
            ...(coinPacks && {
              coinPacks: mergePacks(coinPacks, stored.coinPacks, answer.settings.coinPacks),
            }),
          });
          toast(t('admin.settingsOutdated'), 'error');
        }
      },
      refused,
    );
  };

  return (
    <div className={styles.settings}>
      <Form form={form} onSubmit={save}>
        {/* Locked while saving: what is typed before the answer would be lost. */}
        <fieldset disabled={busy}>
          {settingsSchema.map(({ title, hint, fields }) => (
            <section key={title} className={styles.group}>
              <h2>{t(title)}</h2>
              {hint && <p>{t(hint)}</p>}
              {fields.map((field) => (
                <SettingControl
                  key={field.key}
                  field={field}
                  value={settings[field.key]}
                  error={errors[field.key]}
                  onChange={(value) => {
                    setChanges((others) => ({ ...others, [field.key]: value }));
                    clearErrors(field.key);
                  }}
                />
              ))}
            </section>
          ))}
        </fieldset>
        {isChanged && (
          <div className={styles.foot}>
            <Button type="submit" icon={<Save size={20} aria-hidden="true" />} loading={busy}>
              {t('common.save')}
            </Button>
            <a href="#/learn">{t('nav.learn')}</a>
          </div>
        )}
      </Form>
    </div>
  );
}
