import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { WebPage } from '@/core/platform/WebPage';
import { BottomInset } from '@/core/ui/BottomInset';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Overlay } from '@/core/ui/Overlay';
import { Press } from '@/core/ui/Press';
import { SimpleActivityLoaderAnimation } from '@/core/ui/SimpleActivityLoaderAnimation';
import { slideIn } from '@/core/ui/slideIn';
import { useOneRun } from '@/core/utils/useOneRun';
import { type ReceiptOrderData, ReceiptService } from './ReceiptService';

/** By then the texts are there. Only the logo may still be on its way. */
const DRAWN_AFTER_MS = 500;

type Props = {
  visible: boolean;
  onClose: () => void;
  orderData: ReceiptOrderData;
  title?: string;
};

/** Shows a receipt, with a button to share it. */
export function ReceiptViewer({ visible, onClose, orderData, title = 'Receipt' }: Props) {
  return (
    <Overlay visible={visible} label={title} onRequestClose={onClose}>
      <Receipt orderData={orderData} title={title} onClose={onClose} />
    </Overlay>
  );
}

function Receipt({ orderData, title, onClose }: Omit<Required<Props>, 'visible'>) {
  const { top } = useSafeAreaInsets();
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLoaded(true), DRAWN_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  const { isRunning: isSharing, run } = useOneRun();
  const page = useMemo(() => ReceiptService.generateReceiptHTML(orderData), [orderData]);

  return (
    <View style={[styles.window, { paddingTop: top + 8 }]}>
      <Animated.View style={[styles.sheet, slideIn]}>
        <View style={styles.header}>
          <Press aria-label="Close" hitSlop={8} onPress={onClose} style={styles.button}>
            <Icon name="close" size={24} color={colors.textMain} />
          </Press>
          <CustomText role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </CustomText>
          <Press
            aria-label="Share"
            aria-busy={isSharing}
            disabled={isSharing}
            hitSlop={8}
            onPress={() => run(() => ReceiptService.shareReceiptAsPDF(orderData))}
            style={[styles.button, styles.share]}
          >
            <Icon name="share-variant" size={20} color={isSharing ? colors.placeholder : colors.primary} />
          </Press>
        </View>
        <View style={styles.page}>
          <WebPage html={page} scripts={false} fixedText onLoadEnd={() => setIsLoaded(true)} />
          {!isLoaded && (
            <View style={styles.loader}>
              <SimpleActivityLoaderAnimation />
            </View>
          )}
        </View>
        <BottomInset />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: `${colors.black}66` },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: colors.white,
    borderTopLeftRadius: borderRadius['2xl'],
    borderTopRightRadius: borderRadius['2xl'],
  },
  header: {
    padding: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  share: { backgroundColor: colors.surface, borderRadius: 20 },
  title: {
    flex: 1,
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.xl,
    textAlign: 'center',
  },
  page: { flex: 1 },
  loader: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
});
