import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import serviceImage from '@/assets/visuals/serviceImage.webp';
import { SCREEN_WIDTH } from '@/core/config/theme';
import { PageDots } from '@/core/ui/PageDots';
import { Pager } from '@/core/ui/Pager';
import { Picture } from '@/core/ui/Picture';

type Props = {
  /** Addresses, each only once. Without any, the built-in picture is shown. */
  pictures: string[];
  /** Laid over the pictures. */
  children?: ReactNode;
};

/** The pictures at the top of a service's page, to be swiped. */
export function ServiceBanner({ pictures, children }: Props) {
  const [page, setPage] = useState(0);
  return (
    <View style={styles.banner}>
      {pictures.length === 0 && <Picture source={serviceImage} style={styles.banner} />}
      <Pager bounces={false} overScrollMode="never" onPageChange={setPage}>
        {pictures.map((picture) => (
          <Picture
            key={picture}
            source={picture}
            fallback={serviceImage}
            priority="high"
            style={styles.banner}
          />
        ))}
      </Pager>
      <PageDots count={pictures.length} current={page} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ banner: { width: SCREEN_WIDTH, height: (SCREEN_WIDTH * 9) / 16 } });
