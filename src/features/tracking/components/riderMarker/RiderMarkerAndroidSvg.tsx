/*
 * Draws the rider's marker with the photo or, without a usable one, the letter R. A prefetch
 * beside the SVG picture finds out whether the photo can be loaded, and its failure switches to
 * the letter. Completion is reported on either path: by the picture's load event, or by a timer
 * once the letter is shown.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useId, useState } from 'react';
import { View } from 'react-native';
import Svg, { Circle, ClipPath, Image as SvgImage, Text } from 'react-native-svg';
import { colors, fonts } from '@/core/config/theme';
import { PinTip } from './PinTip';
import type { RiderMarkerProps } from './RiderMarker';

/**
 * `RiderMarker` drawn as SVG: Android's map takes a snapshot of markers, in which normal pictures are
 * missing.
 */
export function RiderMarkerAndroidSvg({ profileImage, onImageLoaded }: RiderMarkerProps) {
  const clip = `clip_${useId()}`;
  const report = useEffectEvent(onImageLoaded);
  // Holds the address that failed, not a flag, so a new photo gets its own try and a late failure
  // of the old one does not hide it.
  const [failed, setFailed] = useState<string>();
  const hasPhoto = profileImage !== '' && profileImage !== failed;

  // SVG pictures do not report that they cannot be loaded.
  useEffect(() => {
    if (profileImage) Image.prefetch(profileImage).then((isLoaded) => isLoaded || setFailed(profileImage));
  }, [profileImage]);

  useEffect(() => {
    if (hasPhoto) return;
    // The letter has no load event. The cleanup drops the report if a photo takes its place before
    // the timer runs.
    const timer = setTimeout(() => report(), 0);
    return () => clearTimeout(timer);
  }, [hasPhoto]);

  return (
    <View>
      <Svg width={52} height={52} viewBox="0 0 52 52">
        <ClipPath id={clip}>
          <Circle cx={26} cy={26} r={22} />
        </ClipPath>
        <Circle cx={26} cy={26} r={26} fill={`${colors.primary}33`} />
        <Circle cx={26} cy={26} r={22} fill={colors.white} />
        <Circle cx={26} cy={26} r={20} fill={colors.card} />
        {hasPhoto ? (
          <SvgImage
            href={profileImage}
            x={4}
            y={4}
            width={44}
            height={44}
            preserveAspectRatio="xMidYMid slice"
            clipPath={`url(#${clip})`}
            onLoad={onImageLoaded}
          />
        ) : (
          <Text x={26} y={33} fill={colors.primary} fontFamily={fonts.bold} fontSize={20} textAnchor="middle">
            R
          </Text>
        )}
      </Svg>
      <PinTip />
    </View>
  );
}
