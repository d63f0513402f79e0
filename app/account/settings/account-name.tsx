import { useAppStore } from '../../core/store';

/** Tells a password manager whose password the form asks for. */
export function AccountName() {
  const account = useAppStore(({ profile }) => profile?.login ?? profile?.phone ?? '');
  return (
    <input type="text" name="username" autoComplete="username" value={account} hidden readOnly />
  );
}
