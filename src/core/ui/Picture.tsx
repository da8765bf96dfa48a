import { Image, type ImageProps } from 'expo-image';
import { platformVariant } from '@/core/config/platformVariant';
import { useFailedPicture } from './useFailedPicture';

type Props = Pick<ImageProps, 'style' | 'tintColor' | 'priority' | 'onLoad' | 'onError' | 'testID'> & {
  /** Address of a remote picture, or an imported one. */
  source: string | number | null | undefined;
  /** Picture shown while the address loads, and instead of one that fails. */
  fallback?: number;
  /** Description for screen readers. Leave it out when a text nearby says the same. */
  alt?: string;
  /** Without it, `resizeMode` of the style applies, or else 'cover'. */
  fit?: 'cover' | 'contain';
};

/** A single light grey. */
const SOFT_GROUND = { blurhash: '00Q]=^' };

/** On Android, a row that is used again while its picture fades in would keep the old picture. */
const FADE_MS = platformVariant === 'ios' ? 150 : 0;

export function Picture({ source, fallback, alt = '', fit, onError, ...props }: Props) {
  const [failed, setFailed] = useFailedPicture();
  const shown = source && source !== failed ? source : fallback;
  const remote = typeof shown === 'string';

  return (
    <Image
      // Without a picture, iOS would go on loading the former one of a row that is used again.
      key={shown ? 'picture' : 'none'}
      {...props}
      source={shown}
      placeholder={remote ? (fallback ?? SOFT_GROUND) : null}
      contentFit={fit}
      placeholderContentFit={fit ?? 'cover'}
      // A recycled row must not show the former picture while its own loads. Imported ones need no time.
      recyclingKey={typeof source === 'string' ? source : 'imported'}
      transition={remote ? FADE_MS : 0}
      cachePolicy="memory-disk"
      accessible={alt !== ''}
      accessibilityLabel={alt}
      onError={(event) => {
        setFailed(source);
        onError?.(event);
      }}
    />
  );
}
