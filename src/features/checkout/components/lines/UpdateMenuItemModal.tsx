import { useMutation } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { BottomModal } from '@/core/ui/BottomModal';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { ErrorState } from '@/core/ui/ErrorState';
import { Press } from '@/core/ui/Press';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { showError } from '@/core/utils/showError';
import { toMenuItem } from '@/features/restaurant/cartLines';
import { useEditDish } from '@/features/restaurant/localOrderApi';
import { MenuAddonBlock } from '@/features/restaurant/MenuAddonBlock';
import { MenuNoteBlock } from '@/features/restaurant/MenuNoteBlock';
import { MenuOptionBlock } from '@/features/restaurant/MenuOptionBlock';
import { addonsOf, areChoicesComplete, choicesOf, toLineIds } from '@/features/restaurant/menuChoices';
import { useGetMenuItemDetailsQuery } from '@/features/restaurant/menuItemApi';
import { QuantityStepper } from '@/features/restaurant/QuantityStepper';
import type { OrderMenuLine } from '@/features/restaurant/types';
import type { CartIds } from './lineUpdates';
import { roomFor } from './stock';

type Props = {
  cart: CartIds;
  /** As the page showed it. */
  pressed: OrderMenuLine;
  /** All lines of the cart, which may share the dish's stock. */
  lines: OrderMenuLine[];
  /** Loads them again. */
  reload: (options?: { throwOnError: true }) => Promise<unknown>;
  onClose: (isChanged: boolean) => void;
};

/** Edits options, add-ons, quantity and note of a dish in the cart. */
export function UpdateMenuItemModal({ cart, pressed, lines, reload, onClose }: Props) {
  const t = useTranslate();
  const line = lines.find(({ id }) => id === pressed.id) ?? pressed;
  const { menuId, menuName, instructionText, cancelResolutionId } = line;
  const { data: item, isFetching, refetch } = useGetMenuItemDetailsQuery({ menuId });
  const { mutate, isPending } = useEditDish();

  // Another phone may have changed the dish, and the update would take that back.
  const newest = useMutation({ mutationFn: () => reload({ throwOnError: true }) });
  const { mutate: loadNewest } = newest;
  useEffect(() => loadNewest(), [loadNewest]);

  const start = toMenuItem(line);
  const [optionIds = start.menuOptionDetailIdz, setOptionIds] = useState<number[]>();
  const [tickedIds = start.addonsIdz, setTickedIds] = useState<number[]>();
  const [quantity = line.quantity || 1, setQuantity] = useState<number>();
  const [note = instructionText, setNote] = useState<string>();

  const choices = item ? choicesOf(item, optionIds) : {};
  const addonIds = item ? addonsOf(item, tickedIds) : [];
  const room = roomFor({ ...line, remainingQuantity: item?.remainingQuantity }, lines);

  /** A running update cannot be cancelled, so the sheet stays open until it ends. */
  const leave = () => {
    if (!isPending) onClose(false);
  };

  const update = () =>
    mutate(
      {
        ...cart,
        action: 'menu_update',
        orderMenuId: line.id,
        menuItem: {
          menuId,
          quantity,
          cancelResolutionId: cancelResolutionId || item?.cancelResolutionId || 1,
          instructionText: note,
          ...toLineIds(choices, addonIds),
        },
      },
      {
        onSuccess: () => onClose(true),
        onError() {
          showError(t('menuItem.addToCartError'), { title: t('common.error') });
          // Another phone may have placed the order. Then the page says so.
          reload();
        },
      },
    );

  return (
    <BottomModal visible title={menuName || 'Update Item'} hasCloseButton onClose={leave}>
      {item && newest.isSuccess ? (
        <ScreenScroll contentContainerStyle={styles.blocks}>
          {item.options.map((group) => (
            <MenuOptionBlock
              key={group.id}
              group={group}
              chosen={choices[group.id]}
              disabled={isPending}
              onChange={(chosen) => setOptionIds(Object.values({ ...choices, [group.id]: chosen }).flat())}
            />
          ))}
          {item.addons.length > 0 && (
            <MenuAddonBlock
              addons={item.addons}
              ticked={addonIds}
              disabled={isPending}
              onChange={setTickedIds}
            />
          )}
          <MenuNoteBlock value={note} maxLength={200} disabled={isPending} onChange={setNote} />
        </ScreenScroll>
      ) : (
        <View style={styles.waiting}>
          {isFetching || newest.isPending ? (
            <CustomText style={styles.loading}>{t('common.loading')}</CustomText>
          ) : (
            <ErrorState
              message={t('menuItem.loadError')}
              onRetry={() => {
                refetch();
                loadNewest();
              }}
            />
          )}
        </View>
      )}
      <View style={styles.footer}>
        <QuantityStepper
          quantity={quantity}
          item={{ remainingQuantity: room }}
          disabled={isPending}
          onChange={setQuantity}
        />
        <Press disabled={isPending} hitSlop={8} onPress={leave}>
          <CustomText style={styles.cancel}>{t('reportModal.cancel')}</CustomText>
        </Press>
        <Button
          label={t('common.update')}
          loading={isPending}
          disabled={!item || !newest.isSuccess || !areChoicesComplete(item.options, choices)}
          onPress={update}
          buttonStyle={styles.update}
        />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 12 },
  waiting: { height: 200, alignItems: 'center', justifyContent: 'center' },
  loading: { color: colors.textMuted, fontSize: fontSizes.base },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  cancel: { color: colors.muted, fontFamily: fonts.medium, fontSize: fontSizes.base },
  update: { flex: 1 },
});
