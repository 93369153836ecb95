import { memo, type ReactNode } from 'react';
import { Dimensions, ScrollView, View } from 'react-native';
import { formatMoney, getBankrollName } from '@/domain/money';
import type { Bankroll } from '@/domain/money/types';
import { say } from '@/i18n/phrases';
import { openOver, useHomeNavigation } from '@/navigation';
import { getBankrolls } from '@/state/bankrolls';
import { getDiscreteMode, setDiscreteMode } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useBankrollBalances } from '@/state/useBankrollBalances';
import { useI18n } from '@/state/useI18n';
import { SafeTouchable, Touchable } from '@/ui/buttons';
import { flags, getCurrencyFlag } from '@/ui/flags/currencies';
import { EyeIcon, EyeSlashIcon, Image, PlusCircleIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

const gap = 16;
/** Leaves a strip of the next card in sight. */
export const BANKROLL_CARD_WIDTH = Dimensions.get('window').width - 3 * gap;

/** The bankrolls' place on the home screen. */
export const BankrollSection = memo(function BankrollSection() {
  const styles = useStyles();
  const bankrolls = useAppSelector(getBankrolls);
  useI18n();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={BANKROLL_CARD_WIDTH + gap}
      decelerationRate="fast"
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {bankrolls.map((bankroll) => (
        <BankrollCard key={bankroll.id} bankroll={bankroll} />
      ))}
      <CreateBankrollCard />
    </ScrollView>
  );
});

export function BankrollCard({ bankroll }: { bankroll: Bankroll }) {
  const styles = useStyles();
  const theme = useTheme();
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const isFocusMode = useAppSelector(getDiscreteMode);
  const getBalance = useBankrollBalances();
  const { id, currency } = bankroll;

  const open = () =>
    openOver(
      () => navigation.navigate('BankrollStack'),
      () =>
        navigation.navigate('BankrollStack', {
          screen: 'BankrollDetails',
          params: { bankrollId: id },
          initial: false,
        }),
    );
  const Eye = isFocusMode ? EyeIcon : EyeSlashIcon;
  return (
    <View style={styles.place}>
      <SafeTouchable activeOpacity={0.8} style={styles.card} onPress={open}>
        <Balance text={isFocusMode ? '****' : formatMoney({ currency, amount: getBalance(id) })} />
        <View style={styles.row}>
          <Currency code={currency} />
          <Text small medium numberOfLines={1} style={styles.name}>
            {getBankrollName(bankroll)}
          </Text>
        </View>
      </SafeTouchable>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={say(isFocusMode ? 'Show amounts' : 'Hide amounts')}
        hitSlop={8}
        style={styles.eye}
        onPress={() => dispatch(setDiscreteMode(!isFocusMode))}
      >
        <Eye size={22} color={theme.general.textColorLight} />
      </Touchable>
    </View>
  );
}

export function CreateBankrollCard() {
  const styles = useStyles();
  const theme = useTheme();
  const navigation = useHomeNavigation();
  const text = 'Add New Bankroll';
  return (
    <View style={styles.place}>
      <SafeTouchable
        accessibilityLabel={text}
        activeOpacity={0.8}
        style={styles.card}
        onPress={() => navigation.navigate('BankrollStack', { screen: 'CreateBankroll' })}
      >
        <View style={styles.faded}>
          <Balance text="****" />
        </View>
        <View style={styles.row}>
          <View style={styles.faded}>
            <Currency code="USD" />
          </View>
          <View style={styles.add}>
            <Text small medium>
              {text}
            </Text>
            <PlusCircleIcon size={18} color={theme.general.textColor} />
          </View>
        </View>
      </SafeTouchable>
    </View>
  );
}

const Balance = ({ text }: { text: string }): ReactNode => (
  <>
    <Text mini color="general.textColorLight">
      Bankroll balance
    </Text>
    <Text XXL bold numberOfLines={1} adjustsFontSizeToFit maxFontSizeMultiplier={1.3}>
      {text}
    </Text>
  </>
);

function Currency({ code }: { code: string }) {
  const styles = useStyles();
  return (
    <View style={styles.currency}>
      <Image source={getCurrencyFlag(code) ?? flags.$$$} style={styles.flag} />
      <Text small medium>
        {code}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => {
  const { border, background, currencyBackground } = theme.home.bankrollSection;
  return {
    // Browsers snap through CSS, phones by the list's own properties.
    strip: { flexGrow: 0, ...{ scrollSnapType: 'x mandatory', scrollPaddingInline: gap } },
    place: { width: BANKROLL_CARD_WIDTH, ...{ scrollSnapAlign: 'start' } },
    // So that the last card also comes to rest at the left.
    cards: { gap, paddingLeft: gap, paddingRight: 2 * gap, paddingTop: 8 },
    card: {
      padding: 16,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: border,
      backgroundColor: background,
    },
    eye: { position: 'absolute', top: 14, right: 16 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
      marginTop: 12,
    },
    name: { flexShrink: 1 },
    faded: { opacity: 0.2 },
    add: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    currency: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      padding: 4,
      paddingRight: 12,
      borderRadius: 14,
      backgroundColor: currencyBackground,
    },
    flag: { width: 20, height: 20, borderRadius: 10 },
  };
});
