import { Plus } from 'lucide-react';
import { useState } from 'react';
import { call } from '../../core/api/call';
import type { AdminSchool } from '../../core/engine/admin-panel';
import { useOneRequest } from '../../core/one-request';
import { useRequestId } from '../../core/request-id';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { useNewLogins } from '../../ui/credentials-sheet';
import { toastError } from '../../ui/form/form-errors';
import { NewAccountSheet } from '../../ui/new-account-sheet';
import { PageWait, usePageData } from '../../ui/page-data';
import { SchoolCard } from './school-card';
import { SchoolDialog } from './school-dialog';
import styles from './schools-section.module.css';

/** Every organisation with its staff; owners and teachers get their accounts here. */
export function SchoolsSection() {
  const { t } = useI18n<'staff'>();
  const { data, ...fetching } = usePageData('schools', () => call('GET /api/admin/schools'));
  const { busy, run } = useOneRequest();
  const [name, setName] = useState('');
  const { withId, answered } = useRequestId();
  const [editedId, setEdited] = useState<string>();
  const edited = data?.items.find(({ id }) => id === editedId);
  /** The school that gets a new account. */
  const [hiring, setHiring] = useState<AdminSchool>();
  const logins = useNewLogins('staff');

  const create = () =>
    run(
      () => call('POST /api/admin/schools', { body: withId({ name: name.trim() }) }),
      () => {
        answered();
        setName('');
      },
      (error) => toastError(t, error),
    );

  return (
    <>
      <form
        className={styles.create}
        onSubmit={(event) => {
          event.preventDefault();
          if (name.trim()) void create();
        }}
      >
        <input
          value={name}
          maxLength={80}
          placeholder={t('admin.schoolName')}
          aria-label={t('admin.schoolName')}
          autoComplete="off"
          onInput={(event) => setName(event.currentTarget.value)}
        />
        <Button
          type="submit"
          size="sm"
          icon={<Plus size={18} aria-hidden="true" />}
          disabled={busy || !name.trim()}
        >
          {t('admin.newSchool')}
        </Button>
      </form>
      {!data && <PageWait {...fetching} />}
      <ul className={styles.schools}>
        {data?.items.map((school) => (
          <SchoolCard
            key={school.id}
            school={school}
            onEdit={() => {
              setEdited(school.id);
              // The list may be hours old, and others may have changed something since.
              fetching.retry();
            }}
            onHire={() => setHiring(school)}
            onPassword={(teacher) =>
              logins.renew(teacher, (id) =>
                call('POST /api/admin/users/:id/password', { params: { id } }),
              )
            }
          />
        ))}
      </ul>
      {edited && (
        <SchoolDialog key={edited.id} school={edited} onClose={() => setEdited(undefined)} />
      )}
      <NewAccountSheet
        key={hiring?.id}
        staff
        open={hiring !== undefined}
        title={`${t('admin.newTeacher')} · ${hiring?.name}`}
        nameLabel={t('admin.teacherName')}
        loginHint={t('errors.badLogin')}
        loginPlaceholder={() => 'teacher.malika'}
        create={async ({ role = 'teacher', login = '', ...person }) => {
          const body = { ...person, role, login, schoolId: hiring!.id };
          const { teacher, password } = await call('POST /api/admin/teachers', { body });
          return { ...teacher, password };
        }}
        onCreated={(credentials) => {
          setHiring(undefined);
          logins.show([credentials]);
        }}
        onClose={() => setHiring(undefined)}
      />
      {logins.sheet}
    </>
  );
}
