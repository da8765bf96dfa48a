/*
 * Lets the customer browse services by category in two panes side by side. The selected id lives
 * here, because the rail sets it and the right pane reads it, and neither knows of the other. The
 * search in the header leads to a screen of its own.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { SearchButton } from '@/core/ui/header/SearchButton';
import { PanelPage } from '@/core/ui/PanelPage';
import { useServicesNavigation } from '@/core/utils/routes';
import { CategoryRail } from './components/categories/CategoryRail';
import { SubcategoriesAndServices } from './components/categories/SubcategoriesAndServices';

/** Categories on the left, and the services of the selected one on the right. */
export function AllCategories() {
  const navigation = useServicesNavigation();
  // Undefined until the rail reports a selection, so the right pane has to cope with having no
  // category at first.
  const [selectedCategoryId, setSelectedCategoryId] = useState<number>();
  return (
    <PanelPage
      header={
        <>
          <HomeHeader title="All Categories" />
          <SearchButton
            label="Search for the services you require"
            onPress={() => navigation.navigate('ServicesSearch')}
          />
        </>
      }
    >
      <View style={styles.panes}>
        <View style={styles.rail}>
          <CategoryRail selectedId={selectedCategoryId} onSelect={setSelectedCategoryId} />
        </View>
        <View style={styles.services}>
          <SubcategoriesAndServices selectedCategoryId={selectedCategoryId} />
        </View>
      </View>
    </PanelPage>
  );
}

/**
 * The two widths add up to the full row. The rail's border lies within its 40%.
 */
const styles = StyleSheet.create({
  panes: { flex: 1, flexDirection: 'row' },
  rail: { width: '40%', borderRightWidth: 1, borderColor: colors.line },
  services: { width: '60%' },
});
