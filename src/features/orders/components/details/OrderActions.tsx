import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon, type IconName } from '@/core/ui/Icon';
import { ImageViewerModel } from '@/core/ui/ImageViewerModel';
import { Press } from '@/core/ui/Press';
import { openWhatsApp } from '@/core/utils/phoneApps';
import type { FoodOrder } from '@/features/checkout/types';
import { ReceiptViewer } from '../../ReceiptViewer';

type Props = {
  order: FoodOrder;
  onRate: () => void;
  onOrderAgain: () => void;
  /** Missing when no e-invoice can be requested. */
  onInvoice?: () => void;
};

/** Buttons for a delivered order: receipt, support, proof of delivery, e-invoice, rating. */
export function OrderActions({ order, onRate, onOrderAgain, onInvoice }: Props) {
  const t = useTranslate();
  const contact = useAppSelector(({ auth }) => auth.settings?.settings.CONTACT_NUMBER);
  const [isReceiptOpen, setIsReceiptOpen] = useState(false);
  const [isProofOpen, setIsProofOpen] = useState(false);
  const proof = order.proofImages.find(({ status }) => status === 'delivered');

  return (
    <View style={styles.row}>
      <Action
        icon="receipt-text-outline"
        label={t('foodOrderDetails.receipt')}
        onPress={() => setIsReceiptOpen(true)}
      />
      <Action
        icon="help-circle-outline"
        label={t('foodOrderDetails.support')}
        onPress={() => contact && openWhatsApp(contact)}
      />
      <Action
        icon="package-variant-closed-check"
        label={t('foodOrderDetails.deliveryProof')}
        disabled={!proof}
        onPress={() => setIsProofOpen(true)}
      />
      {onInvoice && <Action icon="file-document-outline" label="E Invoice" isNew onPress={onInvoice} />}
      {order.isRated ? (
        <Action icon="cart-outline" label={t('foodOrderDetails.reOrderButton')} onPress={onOrderAgain} />
      ) : (
        <Action icon="star-outline" label={t('foodOrderDetails.rate')} onPress={onRate} />
      )}
      <ReceiptViewer
        visible={isReceiptOpen}
        onClose={() => setIsReceiptOpen(false)}
        orderData={{ order }}
        title="Order Receipt"
      />
      <ImageViewerModel
        isVisible={isProofOpen}
        onClose={() => setIsProofOpen(false)}
        imageUri={proof?.imageUrl ?? null}
      />
    </View>
  );
}

type ActionProps = {
  icon: IconName;
  label: string;
  isNew?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

function Action({ icon, label, isNew, disabled, onPress }: ActionProps) {
  return (
    <Press disabled={disabled} onPress={onPress} style={[styles.action, disabled && styles.disabled]}>
      <View style={styles.disc}>
        <Icon name={icon} size={22} color={colors.primary} />
        {isNew && <CustomText style={styles.new}>NEW</CustomText>}
      </View>
      <CustomText numberOfLines={1} style={styles.label}>
        {label}
      </CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  action: { flex: 1, alignItems: 'center', gap: 6 },
  disabled: { opacity: 0.4 },
  disc: disc(44, colors.surface),
  new: {
    position: 'absolute',
    top: -4,
    right: -10,
    paddingHorizontal: 4,
    overflow: 'hidden',
    backgroundColor: colors.danger,
    borderRadius: borderRadius.md,
    color: colors.white,
    fontFamily: fonts.bold,
    fontSize: 9,
  },
  label: { color: colors.textMain, fontSize: fontSizes.sm },
});
