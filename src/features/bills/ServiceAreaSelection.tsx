import { StyleSheet, View } from 'react-native';
import international from '@/assets/visuals/international.webp';
import malaysiaFlag from '@/assets/visuals/malaysiaFlag.webp';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Header } from '@/core/ui/Header';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { textShadow } from '@/core/ui/textShadow';
import { useAppNavigation, useParams } from '@/core/utils/routes';

/** Whether the phone to top up is in Malaysia or abroad. */
export function ServiceAreaSelection() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const choice = useParams('ServiceArea');
  const isCredit = choice.option === 'rudTopup' && choice.type === 'topup' && choice.subType === 'prepaid';
  const subType = isCredit ? 'prepaid' : 'data';
  return (
    <Container>
      <Header heading={t('chooseCountry')} showBackIcon onBackPress={navigation.goBack} />
      <View style={styles.tiles}>
        <AreaTile
          picture={malaysiaFlag}
          name={t('malaysia')}
          onPress={() =>
            navigation.navigate('ChooseProvider', { option: choice.option, type: 'topup', subType })
          }
        />
        <AreaTile
          picture={international}
          name={t('international')}
          onPress={() => navigation.navigate('ChooseCountry', choice)}
        />
      </View>
    </Container>
  );
}

function AreaTile({ picture, name, onPress }: { picture: number; name: string; onPress: () => void }) {
  return (
    <Press onPress={onPress} style={styles.tile}>
      <Picture source={picture} style={StyleSheet.absoluteFill} />
      <View style={styles.shade}>
        <CustomText style={styles.name}>{name}</CustomText>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  tiles: { padding: 16, gap: 16 },
  tile: { height: 164, overflow: 'hidden', borderRadius: borderRadius['2xl'] },
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: `${colors.black}33` },
  name: {
    ...textShadow,
    color: colors.white,
    fontFamily: fonts.bold,
    fontSize: fontSizes['2xl'],
    letterSpacing: 1,
  },
});
