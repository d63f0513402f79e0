import { useState } from 'react';
import { call } from '../../core/api/call';
import { randomId } from '../../core/device/ids';
import type { AdminEarningsReport } from '../../core/engine/studio/market';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { FormField } from '../../ui/form/field';
import { Form, useForm } from '../../ui/form/form';
import { errorCode, toastError } from '../../ui/form/form-errors';
import { TextField } from '../../ui/form/text-field';
import { WholeNumberInput } from '../../ui/form/whole-number-input';
import { formatMoney, formatNumber } from '../../ui/format';
import { Sheet } from '../../ui/sheet';
import { SheetFoot } from '../../ui/sheet-foot';
import styles from './payout-sheet.module.css';

interface PayoutSheetProps {
  author: AdminEarningsReport['authors'][number];
  onClose: () => void;
}

/** Records a payout that was sent by hand. */
export function PayoutSheet({ author, onClose }: PayoutSheetProps) {
  const { t, locale } = useI18n<'staff'>();
  const { toast } = useAppStore.getState();
  const { form, busy, run } = useForm();
  const { id, name, payoutInfo, balance } = author;
  const [typed, setTyped] = useState<number>();
  const amount = typed ?? balance;
  const [note, setNote] = useState('');
  const [request] = useState(() => randomId());
  // An error may mean that only the answer was lost and the payout is recorded. Then the fields are
  // locked: the same request can be repeated safely, but another sum would be ignored.
  const [isUnsure, setUnsure] = useState(false);
  const isFit = amount >= 1 && amount <= balance;

  const pay = () => {
    // The balance may change before a repetition, the sum that was sent must not.
    setTyped(amount);
    return run(
      () =>
        call('POST /api/admin/studio-payouts', {
          body: { request, recipientId: id, amount, ...(note.trim() && { note: note.trim() }) },
        }),
      () => {
        toast(t('astudio.payDone'), 'success');
        onClose();
      },
      (error) => {
        toastError(t, error);
        setUnsure(errorCode(error) !== 'badRequest');
      },
    );
  };

  return (
    <Sheet open closeButton label={t('astudio.payNow')} onClose={busy ? undefined : onClose}>
      <Form form={form} onSubmit={pay}>
        <h2 className={styles.title} tabIndex={-1} data-autofocus>
          {t('astudio.payTitle', { name })}
        </h2>
        <dl className={styles.target}>
          <dt>{t('astudio.info')}</dt>
          <dd data-missing={!payoutInfo}>{payoutInfo || t('astudio.noInfo')}</dd>
          <dd>
            {t('astudio.balance')}: <b>{formatMoney(balance, locale)}</b>
          </dd>
        </dl>
        <p className={styles.hint}>{t('astudio.payHint')}</p>
        <FormField label={t('astudio.amount')} htmlFor="payout-amount">
          <WholeNumberInput
            id="payout-amount"
            className={styles.amount}
            blankZero
            max={balance}
            step={1000}
            readOnly={busy || isUnsure}
            value={amount}
            onChange={setTyped}
          />
        </FormField>
        <TextField
          label={t('astudio.payNote')}
          value={note}
          maxLength={200}
          readOnly={busy || isUnsure}
          onChange={setNote}
        />
        <SheetFoot>
          <Button type="submit" block loading={busy} disabled={!isFit && !isUnsure}>
            {t('astudio.payNow')} · {formatNumber(amount, 'ru')}
          </Button>
        </SheetFoot>
      </Form>
    </Sheet>
  );
}
