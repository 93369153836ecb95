/*
 * Gives the page its actions on a pending request or offer: withdraw, decline and accept. Each
 * opens a confirmation, and only its confirming button builds a Step and hands it to take. There
 * the steps run the same course: track, look for an obstacle, send, report, refresh. The functions
 * in proposals ask the server about the outcome when an answer got lost. All three share one busy
 * state.
 */
import { useApolloClient } from '@apollo/client/react';
import {
  type PublicPackageFragmentFragment as PublicPackage,
  type ReceivedSaleOfferFragmentFragment as ReceivedSaleOffer,
  type SentPurchaseRequestFragmentFragment as SentPurchaseRequest,
  useChangeSaleOfferStatusMutation,
  useDeletePurchaseRequestMutation,
} from '@/api/operations';
import { sendOrFind } from '@/api/sendOrFind';
import { refreshStakes } from '@/api/stakes';
import { formatPercentage } from '@/domain/money';
import { formatPackageCost, getMarkupString } from '@/domain/staking';
import { getNameForUser } from '@/domain/text';
import { track } from '@/platform/analytics';
import { useBusy } from '@/ui/buttons';
import { useConfirm } from '@/ui/modals';
import { showToast } from '@/ui/toast';
import { showStakeFailure } from '@/views/package';
import { findOffer, findPriceChange, findRequest } from './proposals';

/**
 * Describes one action to take, so that the order of checks, sending and messages is written only
 * once.
 */
interface Step {
  event: string;
  /** Looks for a reason not to do it. */
  findObstacle?: () => Promise<string | undefined>;
  /**
   * Its result isn't used; what counts is whether it rejects.
   */
  send: () => Promise<unknown>;
  /** Asks the server whether it was done, though no answer came. */
  isDone: () => Promise<boolean>;
  success: string;
  failure: string;
}

/** What the player can do about the own request for a package and about an offer. Each asks first. */
export function useAnswers(pkg: PublicPackage) {
  const client = useApolloClient();
  const { showConfirm } = useConfirm();
  const [deleteRequest] = useDeletePurchaseRequestMutation();
  const [changeStatus] = useChangeSaleOfferStatusMutation();
  const { isBusy, oneAtATime } = useBusy();

  // oneAtATime wraps the whole course, so the busy state also covers the price check and the final
  // refresh, not just the sending.
  const take = oneAtATime(async ({ event, findObstacle, send, isDone, success, failure }: Step) => {
    track(event);
    try {
      // The check stands inside the try, so if it fails itself, nothing is sent and the player
      // sees the step's failure message.
      const obstacle = await findObstacle?.();
      // Returning here leaves out the sending and also the refresh at the end, as nothing was
      // done.
      if (obstacle) return showToast({ type: 'error', title: obstacle });
      // A lookup reports "not found" as undefined, so a false from isDone has to become undefined
      // or it would pass for a result.
      await sendOrFind(send, async () => (await isDone()) || undefined);
      showToast({ type: 'success', title: success });
    } catch (error) {
      // The error ends here, so the refresh below runs after a failure as well.
      showStakeFailure(error, failure);
    }
    // Until then the page offers again what is done.
    await refreshStakes(client);
  });

  const withdraw = ({ id }: SentPurchaseRequest) =>
    showConfirm({
      title: 'Withdraw Staking Request',
      text: 'Are you sure you want to withdraw this staking request?',
      buttons: [
        {
          text: 'Withdraw',
          type: 'destructive',
          onPress: () =>
            void take({
              event: 'WITHDRAW_STAKING_REQUEST',
              send: () => deleteRequest({ variables: { input: { id } } }),
              // The lookup returns the newest request for the package. If that is another one, or
              // there is none, this one is gone and the withdrawal counts as done.
              isDone: async () => (await findRequest(client, pkg.id))?.id !== id,
              success: 'Staking offer withdrawn',
              failure: 'Failed to withdraw staking request',
            }),
        },
        { text: 'Cancel', type: 'cancel' },
      ],
    });

  // Builds the part of a step that accepting and declining have in common. The caller spreads it
  // and adds the event and the messages.
  const answer = ({ id }: ReceivedSaleOffer, status: 'ACCEPTED' | 'REJECTED') => ({
    send: () => changeStatus({ variables: { input: { id, status } } }),
    isDone: async () => {
      const offer = await findOffer(client, pkg.id);
      // Both must fit: a newer offer says nothing about this one, and the same offer with another
      // status was not answered as the player wished.
      return offer?.id === id && offer.status === status;
    },
  });

  // Declining has no price check, since the player agrees to no payment.
  const decline = (offer: ReceivedSaleOffer) =>
    showConfirm({
      title: 'Decline Staking Offer',
      text: 'Are you sure you want to decline this staking offer?',
      buttons: [
        { text: 'Cancel', type: 'cancel' },
        {
          text: 'Decline',
          type: 'primary',
          onPress: () =>
            void take({
              ...answer(offer, 'REJECTED'),
              event: 'DECLINE_STAKING_OFFER',
              success: 'Staking offer declined',
              failure: 'Failed to decline staking offer',
            }),
        },
      ],
    });

  const accept = (offer: ReceivedSaleOffer) => {
    const { percentage, markup, packageOwner } = offer;
    // The total is worked out from the package as it was when the dialog opened. The check on
    // accepting starts from the same pkg, so it compares the server's price with the one the
    // player read here.
    const total = formatPackageCost(pkg, percentage, markup);
    showConfirm({
      title: 'Accept Staking Offer',
      text: `Do you accept ${getNameForUser(packageOwner)}'s offer of ${formatPercentage(percentage)} at ${getMarkupString(pkg, markup)} for a total of ${total}?`,
      buttons: [
        { text: 'Cancel', type: 'cancel' },
        {
          text: 'Accept',
          type: 'primary',
          onPress: () =>
            void take({
              ...answer(offer, 'ACCEPTED'),
              event: 'ACCEPT_STAKING_OFFER',
              // The offer brings its own percentage and markup, so only a change in the package
              // can make the two prices differ.
              findObstacle: () => findPriceChange(client, pkg, offer),
              success: 'Staking offer accepted',
              failure: 'Failed to accept staking offer',
            }),
        },
      ],
    });
  };
  return { withdraw, decline, accept, isBusy };
}
