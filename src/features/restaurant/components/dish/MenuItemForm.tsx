import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useIsGuest } from '@/core/store/currentUser';
import { useAppSelector } from '@/core/store/store';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Button } from '@/core/ui/Button';
import { FooterBar } from '@/core/ui/FooterBar';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { recordIdOf, useAppNavigation, useCloseScreen, useParams } from '@/core/utils/routes';
import { safeParse } from '@/core/utils/safeParse';
import { showToast } from '@/core/utils/showToast';
import { useOneRun } from '@/core/utils/useOneRun';
import { restaurantRoute } from '@/features/food/restaurantRoute';
import { MenuAddonBlock } from '../../MenuAddonBlock';
import { MenuNoteBlock } from '../../MenuNoteBlock';
import { MenuOptionBlock } from '../../MenuOptionBlock';
import { addonsOf, areChoicesComplete, choicesOf, toLineIds } from '../../menuChoices';
import { getDescription } from '../../menuItems';
import { QuantityStepper } from '../../QuantityStepper';
import type { MenuItemDetail, MenuTag } from '../../types';
import { MenuItemNeccessaryDetails } from './MenuItemNeccessaryDetails';
import { ResolutionBlock } from './ResolutionBlock';
import { useAddToCart } from './useAddToCart';

/** Options, quantity and note of a dish, and the button that adds it to the cart. */
export function MenuItemForm({ item }: { item: MenuItemDetail }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const closeScreen = useCloseScreen();
  const params = useParams('MenuItemDetails');
  const { key: ownKey } = useRoute();
  const isGuest = useIsGuest();
  const firstResolution = useAppSelector(({ auth }) => auth.settings?.orderResolutionOptions?.[0]);

  const [optionIds, setOptionIds] = useState<number[]>([]);
  const [tickedIds, setTickedIds] = useState<number[]>([]);
  const choices = choicesOf(item, optionIds);
  const addonIds = addonsOf(item, tickedIds);
  const [quantity, setQuantity] = useState(1);
  const [note, setNote] = useState('');
  const [resolutionId, setResolutionId] = useState(firstResolution?.id ?? 1);

  const { isRunning, run } = useOneRun();
  const { addToCart, isSending } = useAddToCart();
  const canAdd =
    !isRunning && item.options.some((group) => group.isRequired) && areChoicesComplete(item.options, choices);

  const add = () =>
    run(async () => {
      const isAdded = await addToCart(item.restaurantId, {
        menuId: params.id,
        quantity,
        cancelResolutionId: resolutionId,
        instructionText: note,
        ...toLineIds(choices, addonIds),
      });
      if (!isAdded) return;
      if (!isAboveRestaurant()) showToast('success', t('menuItem.addedToCart'));
      closeScreen();
    });

  /** The restaurant's page shows by itself what is in its cart. */
  function isAboveRestaurant(): boolean {
    const { routes } = navigation.getState();
    const below = routes[routes.findIndex(({ key }) => key === ownKey) - 1];
    return below?.name === restaurantRoute && recordIdOf(below) === String(item.restaurantId);
  }

  return (
    <>
      <ScreenScroll contentContainerStyle={styles.content}>
        <MenuItemNeccessaryDetails
          name={params.name || item.name}
          description={getDescription(item)}
          menuTags={params.menuTags ?? safeParse<MenuTag>(item.menuTags)}
          price={item.minCommissionedPrice}
          soldCount={params.soldCount ?? item.soldCount}
        />
        {item.options.map((group) => (
          <MenuOptionBlock
            key={group.id}
            group={group}
            chosen={choices[group.id]}
            disabled={isRunning}
            onChange={(chosen) => setOptionIds(Object.values({ ...choices, [group.id]: chosen }).flat())}
          />
        ))}
        {item.addons.length > 0 && (
          <MenuAddonBlock
            addons={item.addons}
            ticked={addonIds}
            disabled={isRunning}
            onChange={setTickedIds}
          />
        )}
        <MenuNoteBlock value={note} maxLength={100} disabled={isRunning} onChange={setNote} />
        <ResolutionBlock selectedId={resolutionId} disabled={isRunning} onChange={setResolutionId} />
      </ScreenScroll>

      {(isGuest || item.options.length > 0) && (
        <FooterBar>
          {isGuest ? (
            <Button label={t('menuItem.loginToAddToCart')} onPress={() => navigation.navigate('AuthStack')} />
          ) : (
            <>
              <QuantityStepper quantity={quantity} item={item} disabled={isRunning} onChange={setQuantity} />
              <Button
                label={t('menuItem.addToCart')}
                disabled={!canAdd}
                onPress={add}
                buttonStyle={styles.add}
              />
            </>
          )}
        </FooterBar>
      )}
      <ActivityModal isVisible={isSending} onLeave={closeScreen} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  add: { flex: 1 },
});
