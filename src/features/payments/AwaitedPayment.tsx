import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { cacheKeys } from '@/core/api/cacheKeys';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { ringgit } from '@/core/utils/money';
import { isSameThing, keptPurchases, type Subject } from './earlier/keptPurchases';
import { PaymentNotice } from './PaymentNotice';
import type { PurchaseKind } from './purchaseKinds';

type Props = { kind: PurchaseKind; subject: Pick<Subject, 'id'> };

/** For a page that still shows what a bank may approve any time, as if it had never been paid. */
export function AwaitedPayment({ kind, subject }: Props) {
  const t = useTranslate();
  const userId = useUserId();
  const { data: amount } = useQuery({
    queryKey: cacheKeys.awaitedPayment(userId, kind, subject),
    async queryFn() {
      const open = await keptPurchases.of(userId, kind);
      const awaited = open.find(
        (kept) => kept.proof.key === null && kept.proof.isPending && isSameThing(kept.subject, subject),
      );
      return awaited?.amount ?? null;
    },
    gcTime: 0,
  });
  if (!amount) return null;
  return (
    <PaymentNotice style={styles.notice}>{t('payments.awaited', { amount: ringgit(amount) })}</PaymentNotice>
  );
}

const styles = StyleSheet.create({ notice: { margin: 16 } });
