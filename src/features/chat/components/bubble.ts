import { StyleSheet } from 'react-native';
import { colors } from '@/core/config/theme';

const ROUND = 18;
const POINTED = 4;

/** Message bubbles: one's own are on the right. */
export const bubble = StyleSheet.create({
  base: { maxWidth: '80%', borderRadius: ROUND, overflow: 'hidden' },
  own: { alignSelf: 'flex-end', backgroundColor: colors.primary, borderBottomRightRadius: POINTED },
  other: { alignSelf: 'flex-start', backgroundColor: colors.card, borderBottomLeftRadius: POINTED },
});
