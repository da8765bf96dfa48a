import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityLoaderAnimation } from '@/core/ui/ActivityLoaderAnimation';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { BottomInset } from '@/core/ui/BottomInset';
import { ErrorState } from '@/core/ui/ErrorState';
import { Loaded } from '@/core/ui/Loaded';
import { SearchBar } from '@/core/ui/SearchBar';
import { useAppNavigation } from '@/core/utils/routes';
import { type ProviderFilter, useGetProvidersQuery } from '../../billsApi';
import type { ProductParams } from '../../routes';
import { PictureRow } from './PictureRow';
import { useOpenProduct } from './useOpenProduct';

type Props = {
  filter: ProviderFilter;
  isGameTopup: boolean;
  errorText: string;
  onOpen: (product: ProductParams) => void;
};

/** Providers of one kind, with a search. A tap asks for what the provider sells. */
export function ProviderList({ filter, isGameTopup, errorText, onOpen }: Props) {
  const t = useTranslate();
  const { goBack } = useAppNavigation();
  const [search, setSearch] = useState('');
  const query = useGetProvidersQuery(filter);
  const { isOpening, open } = useOpenProduct({
    failed: t('fetchProviderError'),
    unavailable: t('providerUnavailable'),
  });

  const wanted = search.trim().toLowerCase();
  return (
    <Loaded
      query={query}
      skeleton={<ActivityLoaderAnimation useSimpleLoader />}
      failed={<ErrorState message={errorText} retryText={t('tapToRetry')} onRetry={query.refetch} />}
    >
      {(providers) => (
        <>
          <FlashList
            // Otherwise a cleared search would scroll to the provider that was found, and out of sight itself.
            maintainVisibleContentPosition={{ disabled: true }}
            data={providers.filter(({ name }) => name?.toLowerCase().includes(wanted))}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item: { code, name, imageUrl } }) => (
              <PictureRow
                picture={imageUrl}
                name={name}
                onPress={() =>
                  open({ isGameTopup, providerCode: code }, (product) =>
                    onOpen({ ...product, providerName: name }),
                  )
                }
              />
            )}
            ListHeaderComponent={
              <View style={styles.search}>
                <SearchBar
                  placeholder={t('searchPlaceholder')}
                  value={search}
                  onChangeText={setSearch}
                  autoCapitalize="words"
                />
              </View>
            }
            ListFooterComponent={<BottomInset />}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
          />
          <ActivityModal isVisible={isOpening} onLeave={goBack} isSimple />
        </>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({ search: { paddingBottom: 12 } });
