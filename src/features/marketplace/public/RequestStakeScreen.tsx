/*
 * Lets a player choose a share and markup, add a message and send the request to the seller. The
 * terms from useStakeTerms drive the inputs, the button's text and what gets sent. Sending first
 * checks that the price is still the one shown, then creates the request or finds the one that a
 * lost answer left on the server. On success the screen gives way to the confirmation, which
 * receives the request that was made.
 */
import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type PublicPackageFragmentFragment as PublicPackage,
  type SentPurchaseRequestFragmentFragment as SentPurchaseRequest,
  useCreatePurchaseRequestMutation,
  usePublicPackageQuery,
} from '@/api/operations';
import { sendOrFind } from '@/api/sendOrFind';
import { refreshStakes } from '@/api/stakes';
import { formatPercentage, formatShare } from '@/domain/money';
import { getLargestShare } from '@/domain/staking';
import { getNameForUser } from '@/domain/text';
import { say } from '@/i18n/phrases';
import type { ScreenProps } from '@/navigation';
import { Button, SafeTouchable } from '@/ui/buttons';
import { ReportSectionTitle } from '@/ui/cards';
import { FormBar, FormScreen, useFields, useSaveOnce } from '@/ui/forms';
import { InfoIcon } from '@/ui/icons';
import { TextAreaInput } from '@/ui/inputs';
import { useConfirm } from '@/ui/modals';
import { FeatureList } from '@/ui/sections';
import { useTheme } from '@/ui/theme';
import { StakeTerms, showStakeFailure, useStakeTerms } from '@/views/package';
import { useHandleFirst } from '@/views/user';
import { findPriceChange, findRequest } from './proposals';

/** Asks a seller for a share of a package. */
export function RequestStakeScreen({ route, navigation }: ScreenProps<'RequestStake'>) {
  // Others buy too.
  const { data } = usePublicPackageQuery({ variables: { input: { id: route.params.pkg.id } } });
  // The package from the route serves until the query has an answer, and stays in use if none
  // comes.
  const pkg = data?.publicPackage ?? route.params.pkg;
  const terms = useStakeTerms(pkg);
  const { fields, change } = useFields({ message: '' });
  // The terms supply share and markup, the fields the message. Replacing the screen takes the form
  // out of the history, so going back from the confirmation doesn't lead to a request already
  // sent.
  const { send, sending } = useRequest(pkg, { ...terms, ...fields }, (purchaseRequest) =>
    navigation.replace('RequestStakeSuccess', { purchaseRequest }),
  );
  const handleFirst = useHandleFirst();
  const name = getNameForUser(pkg.user);
  return (
    <FormScreen
      white
      name="RequestStakeScreen"
      title="Staking Request"
      topRightComponent={<Explanation />}
      bar={
        <FormBar>
          <Button
            text={`Request ${formatPercentage(terms.share)} of package (${terms.cost})`}
            disabled={!terms.isComplete}
            loading={sending}
            onPress={handleFirst(() => void send())}
          />
        </FormBar>
      }
    >
      <View style={styles.section}>
        <ReportSectionTitle>What Stackory does for you</ReportSectionTitle>
        <FeatureList
          features={[
            { text: `Get **live updates** while ${name} plays` },
            { text: 'Receive a **final report** detailing profit and loss' },
            {
              text: `**Payments are handled privately** between you and ${name} - Stackory does not process funds (yet).`,
              negative: true,
            },
          ]}
        />
      </View>
      <View style={styles.section}>
        <ReportSectionTitle>
          Your staking request (max {formatShare(getLargestShare(pkg))})
        </ReportSectionTitle>
        <StakeTerms {...terms} />
        <TextAreaInput
          placeholder="Contact information"
          autoCorrect={false}
          value={fields.message}
          onChangeText={(message) => change({ message })}
        />
      </View>
    </FormScreen>
  );
}

/**
 * Keeps the dialog's text and hooks apart from the form, which only places the icon in its corner.
 */
function Explanation() {
  const { textColor } = useTheme().settings;
  const { showConfirm } = useConfirm();
  const explain = () =>
    showConfirm({
      title: 'What is staking?',
      text: 'Staking someone means buying a piece of their poker action — you pay for part of their buy-ins in exchange for a share of any profits. Players may add a markup, which is a small fee that increases the price of a piece to reflect their skill or expected value. If they win, you win too; if they lose, you share the loss.',
      buttons: [{ text: 'Got it', type: 'primary' }],
    });
  return (
    <SafeTouchable accessibilityLabel={say('Explanation')} hitSlop={12} onPress={explain}>
      <InfoIcon size={24} color={textColor} />
    </SafeTouchable>
  );
}

interface Wish {
  /**
   * A fraction of the package, sent to the server as percentage.
   */
  share: number;
  /**
   * The server may give a missing markup back as null, so it has to be brought to undefined before
   * comparing.
   */
  markup: number | undefined;
  message: string;
}

/** Sends the request once, also when the answer to it gets lost. */
function useRequest(
  pkg: PublicPackage,
  { share, markup, message }: Wish,
  onSent: (request: SentPurchaseRequest) => void,
) {
  const client = useApolloClient();
  const [create, { loading }] = useCreatePurchaseRequestMutation();
  // Carries the created request from the save to the close handler. A ref can be read right after
  // it is set, where state would wait for the next render.
  const sent = useRef<SentPurchaseRequest>(undefined);

  const ask = async () => {
    const input = { packageId: pkg.id, percentage: share, markup, message };
    return (await create({ variables: { input } })).data!.createPurchaseRequest;
  };
  /** A request that waits for an answer is the only one. */
  const find = async () => {
    // Takes the newest request for ours only if share, markup and status fit. For a wish of 0.1
    // without markup, a SENT request with 0.1 and null matches, while one with 0.2 or an answered
    // one doesn't. Without any request the percentage is undefined and equals no share. The
    // message is not compared.
    const last = await findRequest(client, pkg.id);
    const isThis = last?.percentage === share && (last.markup ?? undefined) === markup;
    return isThis && last.status === 'SENT' ? last : undefined;
  };
  const save = useSaveOnce(
    async () => {
      // This has to come before sending: once the request exists, a warning about the price is too
      // late. A text returned here ends the save with nothing sent.
      const obstacle = await findPriceChange(client, pkg, { percentage: share, markup });
      if (obstacle) return obstacle;
      // The stakes are refreshed after a failure too, as the request may have reached the server
      // all the same. Nobody waits for that refresh, so it doesn't hold up the confirmation. The
      // close handler relies on sent.current being set here.
      sent.current = await sendOrFind(ask, find).finally(() => void refreshStakes(client));
      return undefined;
    },
    { close: () => onSent(sent.current!) },
  );
  // The failure is shown here and the promise then resolves, so the button can ignore the result.
  const send = () => save().catch((error) => showStakeFailure(error, 'Failed to send staking request'));
  return { send, sending: loading };
}

const styles = StyleSheet.create({ section: { width: '100%', gap: 8, marginBottom: 24 } });
