import { useState } from 'react';
import { View } from 'react-native';
import { formatMoney } from '@/domain/money';
import { getCashout } from '@/domain/session';
import { t } from '@/i18n';
import { type ScreenProps, useHomeNavigation } from '@/navigation';
import { setStaking } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { Button, ButtonRow } from '@/ui/buttons';
import {
  AmountCard,
  Box,
  FormLayout,
  FormScreen,
  NumberCard,
  SwitchCard,
  useHoldLinks,
  useSaveOnce,
} from '@/ui/forms';
import { Slider } from '@/ui/inputs';
import { useConfirm } from '@/ui/modals';
import { Text } from '@/ui/text';
import { getSharedCosts, getStakeAmounts, getStoredShare, type Share } from './staking';

/** Shares of one session that the player sold: what came in for them, and what goes out. */
export function ManageStakingScreen({ route }: ScreenProps<'ManageStaking'>) {
  const { session } = route.params;
  const { currency } = session;
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const { showConfirm } = useConfirm();
  const [share, setShare] = useState(() => getStoredShare(session));
  const [stakes, setStakes] = useState<{ stakeIn?: number; stakeOut?: number }>({ ...session.PBT });
  const [atOpening] = useState({ share, stakes });
  useHoldLinks(share !== atOpening.share || stakes !== atOpening.stakes);
  const stakeIn = stakes.stakeIn || 0;
  const stakeOut = stakes.stakeOut || 0;

  /** Stakes typed by hand stay until a new share is worked out. */
  const changeShare = (change: Partial<Share>) => {
    const next = { ...share, ...change };
    const isSame = (Object.keys(change) as (keyof Share)[]).every((name) => next[name] === share[name]);
    if (isSame) return;
    setShare(next);
    setStakes(getStakeAmounts(session, next));
  };
  const store = useSaveOnce(() => {
    dispatch(setStaking(session.id, stakeIn, stakeOut, share.includeExpenses, share.markup));
  });
  const save = () => {
    if (!stakeIn && !stakeOut) return store();
    showConfirm({
      title: 'Important',
      text: 'We save the incoming and outgoing shares with your session. If you edit your buyins or cashouts, make sure to double check this screen to make sure the values are still correct.',
      buttons: [{ text: 'Save', type: 'secondary', onPress: store }],
    });
  };

  const money = (amount: number) => formatMoney({ amount, currency });
  const sold = 'Action sold (%)';
  return (
    <FormScreen white name="ManageStakingScreen" title="Manage Staking">
      <FormLayout>
        <Heading>Parameters</Heading>
        <SwitchCard
          label="Include expenses in staking"
          value={share.includeExpenses}
          onChange={(includeExpenses) => changeShare({ includeExpenses })}
        />
        <View>
          <NumberCard
            isFactor
            label={sold}
            value={share.percentage}
            onChange={(percentage) => changeShare({ percentage: percentage || 0 })}
          />
          <Slider
            accessibilityLabel={sold}
            maximum={100}
            value={share.percentage}
            onValueChange={(percentage) => changeShare({ percentage })}
          />
        </View>
        <NumberCard
          optional
          isFactor
          label="Markup"
          placeholder="1"
          value={share.markup}
          onChange={(markup) => changeShare({ markup })}
        />
        <Heading>Results</Heading>
        <AmountCard
          label="Stakes incoming"
          sublabel={`Total costs ${money(getSharedCosts(session, share.includeExpenses))}`}
          currency={currency}
          value={stakes.stakeIn}
          onChange={(amount) => setStakes({ ...stakes, stakeIn: amount })}
        />
        <AmountCard
          label="Stakes outgoing"
          sublabel={`Total cashout ${money(getCashout(session))}`}
          currency={currency}
          value={stakes.stakeOut}
          onChange={(amount) => setStakes({ ...stakes, stakeOut: amount })}
        />
        <Box>
          <Text medium>{summarize(stakeIn, stakeOut, money)}</Text>
        </Box>
        <ButtonRow>
          <Button type="cancel" text={t('Common.cancel')} onPress={navigation.goBack} />
          <Button text="Save" onPress={save} />
        </ButtonRow>
      </FormLayout>
    </FormScreen>
  );
}

function summarize(stakeIn: number, stakeOut: number, money: (amount: number) => string): string {
  if (!stakeIn && !stakeOut) return "This session wasn't staked.";
  return stakeOut > stakeIn
    ? `You owe your stakers ${money(stakeOut - stakeIn)}.`
    : `Stakers lost ${money(stakeIn - stakeOut)} on this session.`;
}

const Heading = ({ children }: { children: string }) => (
  <Text small medium accessibilityRole="header" color="general.textColorLight">
    {children}
  </Text>
);
