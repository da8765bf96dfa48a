/*
 * Shows the banks that match the search text as one group of radio rows. The query supplies all
 * banks, banksMatching narrows them on each render, and then a spinner, a notice with a retry, or
 * the list with its count is returned. The choice is not kept here: the parent passes chosenId in
 * and hears of a press through onChoose, so a row is marked only once the parent passes the new id
 * back.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Loading } from '@/core/ui/Loading';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { BankRow } from './BankRow';
import { BanksNotice } from './BanksNotice';
import { banksMatching } from './banksMatching';
import { useGetFpxBanksQuery } from './fpxApi';

/**
 * While chosenId is undefined, no row is marked. Nothing here clears it when the search hides that
 * bank, so a choice can outlast its row.
 */
type Props = { searchText: string; chosenId: string | undefined; onChoose: (bankId: string) => void };

export function BankList({ searchText, chosenId, onChoose }: Props) {
  // The empty default lets the filter below run before there is any data.
  const { data: allBanks = [], isLoading, isError, refetch } = useGetFpxBanksQuery();
  const banks = banksMatching(searchText, allBanks);

  // Loading and failure have to be handled before the count. With the empty default, they would
  // otherwise read as "0 banks available".
  if (isLoading) {
    return (
      <Loading style={styles.waiting}>
        <ActivityIndicator size="large" color={colors.primary} />
        <CustomText style={styles.text}>Loading available banks...</CustomText>
      </Loading>
    );
  }
  // If nothing has been loaded yet, a retry sets the query back to loading, so the spinner takes
  // the place of this notice.
  if (isError) {
    return (
      <BanksNotice
        title="Unable to Load Banks"
        text="We couldn't fetch the list of FPX banks. Please check your connection and try again."
        onRetry={refetch}
      />
    );
  }
  // The count is that of the matches, not of all banks. One match gives "1 bank available", while
  // 0 and 2 take "banks". The notice gets no onRetry here, because loading again would not change
  // what the search finds.
  return (
    <ScreenScroll contentContainerStyle={styles.content}>
      <CustomText style={styles.count}>
        {banks.length} {banks.length === 1 ? 'bank' : 'banks'} available
      </CustomText>
      {banks.length === 0 ? (
        <BanksNotice
          title="No Banks Found"
          text={`No banks match "${searchText}". Try a different search term.`}
        />
      ) : (
        <View role="radiogroup" style={styles.list}>
          {banks.map((bank, index) => (
            <BankRow
              key={bank.id}
              bank={bank}
              isChosen={bank.id === chosenId}
              isFirst={index === 0}
              onChoose={() => onChoose(bank.id)}
            />
          ))}
        </View>
      )}
    </ScreenScroll>
  );
}

/**
 * The list hides its overflow because the rows have square corners: the background and the accent
 * bar of a chosen first or last row would stick out over the rounded ones.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  text: { color: colors.muted, fontSize: fontSizes.base },
  content: { padding: 16, gap: 8 },
  count: {
    color: colors.muted,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.xs,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
  },
  list: { overflow: 'hidden', backgroundColor: colors.white, borderRadius: borderRadius['2xl'] },
});
