import { Copy, Printer } from 'lucide-react';
import { useEffect, useState } from 'react';
import { plainCell } from '../core/csv';
import { copyText } from '../core/device/actions';
import { siteUrl } from '../core/device/page-config';
import type { IssuedCredentials } from '../core/engine/school-cabinet';
import { useOneRequest } from '../core/one-request';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { addUnsavedCheck } from '../core/unsaved-work';
import { Button, IconButton } from './button';
import { ConfirmDialog } from './confirm-dialog';
import styles from './credentials-sheet.module.css';
import { toastError } from './form/form-errors';
import { withoutProtocol } from './format';
import { LoginCards } from './login-cards';
import { LoginText } from './login-text';
import { Printout } from './printout';
import { Sheet } from './sheet';
import { SheetFoot } from './sheet-foot';
import { Spinner } from './spinner';

interface Person {
  id: string;
  name: string;
  login?: string | null;
  phone?: string | null;
}

type Kind = 'student' | 'staff';

/** The sheet that shows new logins, only once, and the two ways in which they get there. */
export function useNewLogins(kind: Kind) {
  const { t } = useI18n();
  const { run } = useOneRequest();
  const [credentials, show] = useState<IssuedCredentials[]>();

  const renew = (
    { id, name, login, phone }: Person,
    ask: (id: string) => Promise<{ password: string }>,
  ) =>
    run(
      () => {
        // Opens the sheet, which can't be closed yet: the old password no longer works.
        show([]);
        return ask(id);
      },
      ({ password }) => show([{ id, name, login: login || phone || '', password }]),
      (error) => {
        show(undefined);
        toastError(t, error);
      },
    );

  const sheet = credentials && (
    <CredentialsSheet {...{ kind, credentials }} onClose={() => show(undefined)} />
  );
  return { show, renew, sheet };
}

interface CredentialsSheetProps {
  /** Empty while a new password is on its way. */
  credentials: readonly IssuedCredentials[];
  onClose: () => void;
  kind: Kind;
}

function CredentialsSheet({ credentials, onClose, kind }: CredentialsSheetProps) {
  const { t } = useI18n<'staff'>();
  /** Ids of the accounts whose password was printed or copied. */
  const [kept, setKept] = useState<ReadonlySet<string>>(new Set());
  const [isAsking, setAsking] = useState(false);
  const isStaff = kind === 'staff';
  const hint = t(isStaff ? 'teacher.credentialsHintStaff' : 'teacher.credentialsHint');
  const isList = credentials.length > 1;

  const keep = (rows: readonly IssuedCredentials[]) =>
    setKept(new Set([...kept, ...rows.map(({ id }) => id)]));

  const copy = async (rows: readonly IssuedCredentials[], text: string) => {
    if (!(await copyText(text))) return;
    keep(rows);
    useAppStore.getState().toast(t('common.copied'), 'success');
  };

  const copyRow = (row: IssuedCredentials) =>
    copy(
      [row],
      `${t('teacher.loginField')}: ${row.login}\n${t('teacher.passwordField')}: ${row.password}\n${withoutProtocol(siteUrl())}`,
    );

  const copyAll = () =>
    copy(
      credentials,
      credentials
        .map(({ name, login, password }) => [name, login, password].map(plainCell).join('\t'))
        .join('\n'),
    );

  const wouldBeLost = isList && credentials.some(({ id }) => !kept.has(id));
  useEffect(() => (wouldBeLost ? addUnsavedCheck(() => true) : undefined), [wouldBeLost]);

  const close = () => {
    if (wouldBeLost) setAsking(true);
    else onClose();
  };

  const title = (
    <h2 tabIndex={-1} data-autofocus>
      {t('teacher.credentials')}
    </h2>
  );
  if (credentials.length === 0) {
    return (
      <Sheet open wide label={t('teacher.credentials')}>
        {title}
        <div className={styles.waiting}>
          <Spinner />
        </div>
      </Sheet>
    );
  }
  return (
    <>
      <Sheet open wide closeButton onClose={close} label={t('teacher.credentials')}>
        {title}
        <p className={styles.hint}>{hint}</p>
        <table className={styles.table}>
          <thead>
            <tr>
              <th>{t(isStaff ? 'admin.nameShort' : 'teacher.name')}</th>
              <th>{t('teacher.loginField')}</th>
              <th>{t('teacher.passwordField')}</th>
              <td />
            </tr>
          </thead>
          <tbody>
            {credentials.map((row) => (
              <tr key={row.id}>
                <th scope="row">{row.name}</th>
                <td data-label={t('teacher.loginField')}>
                  <code>
                    <LoginText login={row.login} />
                  </code>
                </td>
                <td data-cell="password" data-label={t('teacher.passwordField')}>
                  <code>{row.password}</code>
                </td>
                <td>
                  <IconButton
                    label={`${t('common.copy')}: ${row.name}`}
                    onClick={() => copyRow(row)}
                  >
                    <Copy size={20} aria-hidden="true" />
                  </IconButton>
                </td>
              </tr>
            ))}
          </tbody>
        </table>
        {isStaff && (
          <p className={styles.howTo}>
            {t('teacher.staffHowTo', { url: withoutProtocol(siteUrl()) })}
          </p>
        )}
        <SheetFoot>
          <Button
            block
            icon={<Printer size={20} aria-hidden="true" />}
            onClick={() => window.print()}
          >
            {t('teacher.printCards')}
          </Button>
          {isList && (
            <Button block variant="secondary" onClick={copyAll}>
              {t('teacher.copyAll')}
            </Button>
          )}
        </SheetFoot>
      </Sheet>
      <Printout
        inSheet
        content={() => <LoginCards credentials={credentials} isStaff={isStaff} />}
        onPrinted={() => keep(credentials)}
      />
      <ConfirmDialog
        open={isAsking}
        danger
        title={t('teacher.credentials')}
        text={hint}
        confirm={t('common.close')}
        cancel={t('common.cancel')}
        onConfirm={onClose}
        onCancel={() => setAsking(false)}
      />
    </>
  );
}
