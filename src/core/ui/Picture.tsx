import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';

type Props = Pick<ImageProps, 'style' | 'tintColor' | 'priority' | 'onLoad' | 'testID'> & {
  /** Address of a remote picture, or a bundled one. */
  source: string | number | null | undefined;
  /** Bundled picture that stands in while the address has not answered, and for good when it fails. */
  fallback?: number;
  /** What the picture tells. Left out when the text beside it says the same. */
  alt?: string;
  /** Left out, the style's `resizeMode` holds, else the picture covers its box. */
  fit?: 'cover' | 'contain';
};

/** One flat tone, near the skeletons' grey. */
const SOFT_GROUND = { blurhash: '00Q]=^' };

export function Picture({ source, fallback, alt = '', fit, ...props }: Props) {
  const [failed, setFailed] = useState<Props['source']>();
  const shown = source && source !== failed ? source : fallback;
  const remote = typeof shown === 'string';

  return (
    <Image
      {...props}
      source={shown}
      placeholder={remote ? (fallback ?? SOFT_GROUND) : null}
      contentFit={fit}
      placeholderContentFit={fit ?? 'cover'}
      recyclingKey={String(source)}
      transition={remote ? 150 : 0}
      cachePolicy="memory-disk"
      accessible={alt !== ''}
      accessibilityLabel={alt}
      onError={() => setFailed(source)}
    />
  );
}
