import { Phone } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { ApiError } from '../../core/api/api-client';
import { call } from '../../core/api/call';
import { courseTitleOf } from '../../core/course-title';
import type { Lead, LeadStatus } from '../../core/engine/admin-panel';
import { isRecord } from '../../core/engine/read-data';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { errorCode, toastError } from '../../ui/form/form-errors';
import { SelectFrame } from '../../ui/form/select-frame';
import { formatMoment, phoneInputMask } from '../../ui/format';
import styles from './lead-card.module.css';
import { leadStatuses } from './lead-words';

export function LeadCard({ lead }: { lead: Lead }) {
  const { t, L, locale } = useI18n<'staff'>();
  const { createdAt, kind, partner, name, phone, org, size, course, city, message, status } = lead;
  const facts = [
    formatMoment(createdAt, locale),
    (kind === 'partner' && partner) || t(`admin.lead_${kind}`),
    course && L(courseTitleOf(course)),
    size,
    city,
  ];
  return (
    <li className={styles.card} data-status={status}>
      <div className={styles.person}>
        <h2>{[name, org].filter(Boolean).join('\u00a0· ') || '—'}</h2>
        {phone && (
          <a href={`tel:${phone}`}>
            <Phone size={18} aria-hidden="true" />
            {phoneInputMask(phone)}
          </a>
        )}
        <p className={styles.facts}>{facts.filter(Boolean).join('\u00a0· ')}</p>
        {message && <p className={styles.message}>{message}</p>}
      </div>
      <StatusChoice {...lead} />
      <Note {...lead} />
    </li>
  );
}

function StatusChoice({ id, name, status }: Lead) {
  const { t } = useI18n<'staff'>();
  const { busy, run } = useOneRequest();
  const [chosen, setChosen] = useState(status);
  useEffect(() => setChosen(status), [status]);

  const choose = (next: LeadStatus) => {
    setChosen(next);
    run(
      () => call('PATCH /api/admin/leads/:id', { params: { id }, body: { status: next } }),
      () => {},
      (error) => {
        setChosen(status);
        toastError(t, error);
      },
    );
  };

  return (
    <SelectFrame>
      <select
        className={styles.status}
        aria-label={`${t('admin.status')}: ${name}`}
        value={chosen}
        disabled={busy}
        onChange={(event) => choose(event.currentTarget.value as LeadStatus)}
      >
        {leadStatuses.map((id) => (
          <option key={id} value={id}>
            {t(`admin.ls_${id}`)}
          </option>
        ))}
      </select>
    </SelectFrame>
  );
}

function Note({ id, name, note }: Lead) {
  const { t } = useI18n<'staff'>();
  const { busy, run } = useOneRequest();
  const [text, setText] = useState(note);
  /** The note on the server, as far as this card knows. */
  const saved = useRef(note);

  // Shows a colleague's change of the note. If the field is being edited here, `saved` stays as it
  // was, so that the server reports the conflict when this text is saved.
  useEffect(() => {
    if (text !== saved.current) return;
    saved.current = note;
    setText(note);
  }, [note]);

  const save = () => {
    if (text === saved.current) return;
    run(
      () =>
        call('PATCH /api/admin/leads/:id', {
          params: { id },
          body: { note: text, seenNote: saved.current },
        }),
      () => {
        saved.current = text;
      },
      (error) => {
        const theirs = error instanceof ApiError && isRecord(error.data) && error.data.note;
        if (errorCode(error) !== 'changed' || typeof theirs !== 'string') {
          toastError(t, error);
          return;
        }
        // Both notes stand in the field, to be read before they are saved.
        saved.current = theirs;
        setText(text.includes(theirs) ? text : `${theirs} · ${text}`);
        useAppStore.getState().toast(t('admin.leadNoteChanged'), 'error');
      },
    );
  };

  return (
    <input
      className={styles.note}
      value={text}
      maxLength={1000}
      readOnly={busy}
      placeholder={t('admin.leadNote')}
      aria-label={`${t('admin.leadNote')}: ${name}`}
      onChange={(event) => setText(event.currentTarget.value)}
      onBlur={save}
    />
  );
}
