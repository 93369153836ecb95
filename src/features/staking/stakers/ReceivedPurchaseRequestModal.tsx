import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type ReceivedPurchaseRequestFragmentFragment as ReceivedPurchaseRequest,
  useChangePurchaseRequestStatusMutation,
} from '@/api/operations';
import { refreshQueries } from '@/api/refreshQueries';
import { sendOrFind } from '@/api/sendOrFind';
import { hasCaughtUp, syncWithServer } from '@/api/sync';
import {
  addSoldShare,
  createBuyer,
  formatPackageCost,
  getPriceError,
  getShareError,
  type StakingPackage,
  withoutUser,
} from '@/domain/staking';
import { changePackage, getPackageById } from '@/state/packages';
import { store, useAppDispatch } from '@/state/store';
import { Button, ButtonRow, useOneAtATime } from '@/ui/buttons';
import { ReportSectionTitle, SmallError } from '@/ui/cards';
import { Box } from '@/ui/forms';
import { useLastKnown } from '@/ui/misc';
import { Dialog, SheetTitle } from '@/ui/modals';
import { Text } from '@/ui/text';
import { showToast } from '@/ui/toast';
import { ProposedTerms, showStakeFailure } from '@/views/package';
import { PersonRow } from './PersonRow';

interface ReceivedPurchaseRequestModalProps {
  /** It is open while there is one. */
  request: ReceivedPurchaseRequest | undefined;
  pkg: StakingPackage;
  /** With an answered request, which may not be the open one any more. */
  onClose: (answered?: ReceivedPurchaseRequest) => void;
}

/** What a buyer asks for, and the seller's answer. */
export function ReceivedPurchaseRequestModal({ request, pkg, onClose }: ReceivedPurchaseRequestModalProps) {
  const shown = useLastKnown(request);
  const { answer, sending } = useAnswer(pkg, onClose);
  const isSending = (status: Answer) => sending?.id === shown?.id && sending?.status === status;
  const error = shown && getShareError(withoutUser(pkg, shown.sender.id), shown.percentage);
  return (
    <Dialog visible={Boolean(request)} onDialogClose={() => onClose()}>
      <Dialog.Header style={styles.side}>
        <SheetTitle bold>Staking Request</SheetTitle>
      </Dialog.Header>
      <Dialog.Content style={styles.content}>
        {shown && <Terms request={shown} pkg={pkg} />}
        <SmallError text={error} />
      </Dialog.Content>
      <Dialog.Footer style={styles.side}>
        <ButtonRow>
          <Button
            type="secondary"
            text="Decline"
            loading={isSending('REJECTED')}
            disabled={sending && !isSending('REJECTED')}
            onPress={() => shown && void answer(shown, 'REJECTED')}
          />
          <Button
            text="Accept"
            loading={isSending('ACCEPTED')}
            disabled={(sending && !isSending('ACCEPTED')) || Boolean(error)}
            onPress={() => shown && void answer(shown, 'ACCEPTED')}
          />
        </ButtonRow>
      </Dialog.Footer>
    </Dialog>
  );
}

const getNameOf = ({ name, handle }: ReceivedPurchaseRequest['sender']) => name || handle || 'Staker';

function Terms({ request, pkg }: { request: ReceivedPurchaseRequest; pkg: StakingPackage }) {
  const { sender, message } = request;
  return (
    <>
      <PersonRow person={{ ...sender, name: getNameOf(sender) }} />
      <ProposedTerms proposal={request} pkg={pkg} />
      {message && (
        <View style={styles.message}>
          <ReportSectionTitle>Message</ReportSectionTitle>
          <Box>
            <Text selectable>{message}</Text>
          </Box>
        </View>
      )}
    </>
  );
}

type Answer = 'ACCEPTED' | 'REJECTED';

function useAnswer(pkg: StakingPackage, onAnswered: (request: ReceivedPurchaseRequest) => void) {
  const client = useApolloClient();
  const dispatch = useAppDispatch();
  const [changeStatus] = useChangePurchaseRequestStatusMutation();
  /** It may go on while another request is open. */
  const [sending, setSending] = useState<{ id: string; status: Answer }>();
  const oneAtATime = useOneAtATime();

  const answer = oneAtATime(async (request: ReceivedPurchaseRequest, status: Answer) => {
    const { id, sender, percentage, markup } = request;
    setSending({ id, status });
    try {
      if (status === 'ACCEPTED') {
        // Another phone may have changed the price since this one learned of it.
        const priceOf = (each: StakingPackage) => formatPackageCost(each, percentage, markup);
        if (!(await hasCaughtUp())) throw new Error('The price is not known.');
        const now = getPackageById(store.getState(), pkg.id) ?? pkg;
        const obstacle = getPriceError({ seen: priceOf(pkg), now: priceOf(now) });
        if (obstacle) return showToast({ type: 'error', title: obstacle });
      }
      const send = () => changeStatus({ variables: { input: { id, status } } });
      // The server takes the same answer twice, in case its reply was lost.
      await sendOrFind(send, send);
      if (status === 'ACCEPTED') {
        const staker = createBuyer(sender, request);
        dispatch(changePackage(pkg.id, (now) => addSoldShare(now, staker)));
      }
      showToast(
        status === 'ACCEPTED'
          ? {
              type: 'success',
              title: 'Staking request accepted',
              message: `${getNameOf(sender)} has been added as staker`,
            }
          : { type: 'success', title: 'Staking request declined' },
      );
      onAnswered(request);
    } catch (error) {
      // The server may have taken the answer, and only its reply got lost: then the staker comes from there.
      void syncWithServer();
      showStakeFailure(error, `Failed to ${status === 'ACCEPTED' ? 'accept' : 'reject'} staking request`);
    } finally {
      setSending(undefined);
      // Who waits for an answer has changed, maybe on another device.
      void refreshQueries(client, 'StakingPackageMeta', 'HomeTab');
    }
  });
  return { answer, sending };
}

const styles = StyleSheet.create({
  side: { paddingHorizontal: 16 },
  content: { gap: 16, paddingVertical: 16, paddingHorizontal: 16 },
  message: { gap: 8 },
});
