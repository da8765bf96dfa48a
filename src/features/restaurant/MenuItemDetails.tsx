import { Container } from '@/core/ui/Container';
import { LoadError } from '@/core/ui/LoadError';
import { Loaded } from '@/core/ui/Loaded';
import { useParams } from '@/core/utils/routes';
import { MenuItemDetailsSkeleton } from './components/dish/MenuItemDetailsSkeleton';
import { MenuItemForm } from './components/dish/MenuItemForm';
import { MenuItemHeader } from './components/dish/MenuItemHeader';
import { useGetMenuItemDetailsQuery } from './menuItemApi';
import { getDescription } from './menuItems';

/** A dish with its options and the button that adds it to the cart. */
export function MenuItemDetails() {
  const params = useParams('MenuItemDetails');
  const query = useGetMenuItemDetailsQuery({ menuId: params.id });
  const { data: item, refetch } = query;
  const shared = item && {
    menuId: params.id,
    name: params.name || item.name,
    price: params.price || item.minCommissionedPrice,
    description: getDescription(item),
  };

  return (
    <Container includeTopSafeArea={false} enableKeyboardAvoiding>
      <MenuItemHeader headerImage={params.headerImage || item?.image} {...shared} />
      <Loaded
        query={query}
        skeleton={<MenuItemDetailsSkeleton />}
        failed={
          <LoadError
            title="Unable to Load Item"
            message="We couldn't load the details for this item. Please check your internet connection and try again."
            onRetry={refetch}
          />
        }
      >
        {(loaded) => <MenuItemForm item={loaded} />}
      </Loaded>
    </Container>
  );
}
