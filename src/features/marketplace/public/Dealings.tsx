/*
 * Tells the player how things stand between them and a package: a request waiting for the seller,
 * an offer waiting for the player, a running stake, or a share that was taken back. The notices
 * are decided independently, so more than one can show. Withdrawing, accepting and declining come
 * from useAnswers, and the statuses passed in as props decide what is still offered. Nothing is
 * kept here, so a notice goes away when fresh data arrives from above.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type {
  PublicPackageFragmentFragment as PublicPackage,
  ReceivedSaleOfferFragmentFragment as ReceivedSaleOffer,
  SentPurchaseRequestFragmentFragment as SentPurchaseRequest,
} from '@/api/operations';
import { formatPercentage } from '@/domain/money';
import { getMarkupString } from '@/domain/staking';
import { getNameForUser } from '@/domain/text';
import { useOpenPage } from '@/navigation';
import { Button, ButtonRow, Touchable } from '@/ui/buttons';
import { GrayCard } from '@/ui/cards';
import { CheckCircleIcon, WarningCircleIcon } from '@/ui/icons';
import { Chevron, Seperator } from '@/ui/sections';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { ProposedTerms } from '@/views/package';
import { useAnswers } from './useAnswers';

interface DealingsProps {
  pkg: PublicPackage;
  request?: SentPurchaseRequest;
  offer?: ReceivedSaleOffer;
}

/** What the player has to do with somebody's package already. */
export function Dealings({ pkg, request, offer }: DealingsProps) {
  // One isBusy covers withdraw, accept and decline, so while one of them runs the others are
  // disabled too.
  const { withdraw, accept, decline, isBusy } = useAnswers(pkg);
  // An accepted request or offer normally goes with a running stake. If the package says that
  // there is none, the share must have been taken back. A missing request or offer has no status
  // and doesn't count.
  const wasStaking = !pkg.isStakingAlready && [request, offer].some((deal) => deal?.status === 'ACCEPTED');
  return (
    <>
      {request?.status === 'SENT' && (
        <Notice
          text={`You have requested ${formatPercentage(request.percentage)} of package at ${getMarkupString(pkg, request.markup)}.`}
        >
          <Touchable
            accessibilityRole="button"
            disabled={isBusy}
            hitSlop={12}
            style={[styles.right, isBusy && styles.busy]}
            onPress={() => withdraw(request)}
          >
            <Text small medium color="general.errorColor">
              Withdraw request
            </Text>
          </Touchable>
        </Notice>
      )}
      {offer?.status === 'SENT' && (
        <Notice text={`${getNameForUser(offer.packageOwner)} invited you to stake under these terms:`}>
          <ProposedTerms proposal={offer} pkg={pkg} />
          {offer.message && (
            <View style={styles.message}>
              <Seperator />
              <Text small color="general.textColorLight">
                Message
              </Text>
              <Text>{offer.message}</Text>
            </View>
          )}
          <ButtonRow>
            <Button type="secondary" text="Decline" disabled={isBusy} onPress={() => decline(offer)} />
            <Button text="Accept" disabled={isBusy} onPress={() => accept(offer)} />
          </ButtonRow>
        </Notice>
      )}
      {pkg.isStakingAlready && (
        <Notice text="You are already staking this package.">
          <PackageLink pkgId={pkg.id} />
        </Notice>
      )}
      {wasStaking && <Notice isBad text="The seller has taken your share of this package back." />}
    </>
  );
}

interface NoticeProps {
  /**
   * A plain string, shown as it is: the bold marks that other views understand have no effect
   * here.
   */
  text: string;
  isBad?: boolean;
  /** What can be done about it. */
  children?: ReactNode;
}

/**
 * The icon and text share a row, and the children come below it at the card's full width. Without
 * children the notice only informs.
 */
function Notice({ text, isBad, children }: NoticeProps) {
  const { successColor, errorColor } = useTheme().general;
  return (
    <GrayCard>
      <View style={styles.row}>
        {isBad ? (
          <WarningCircleIcon size={20} weight="fill" color={errorColor} />
        ) : (
          <CheckCircleIcon size={20} weight="fill" color={successColor} />
        )}
        <Text style={styles.text}>{text}</Text>
      </View>
      {children}
    </GrayCard>
  );
}

/**
 * Opens the buyer's page of the package, which is a different page from the public one that shows
 * this notice. It is a component of its own, so useOpenPage is only called when there is a link to
 * draw.
 */
function PackageLink({ pkgId }: { pkgId: string }) {
  const openPage = useOpenPage();
  return (
    <Touchable
      accessibilityRole="button"
      hitSlop={12}
      style={[styles.row, styles.right]}
      onPress={() => openPage('PurchasedPackage', { pkgId })}
    >
      <Text medium>Go to package</Text>
      <Chevron size={16} />
    </Touchable>
  );
}

/**
 * The right style works on the cross axis of the card's column: it moves a touchable to the end
 * and keeps it as narrow as its text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
  right: { alignSelf: 'flex-end' },
  busy: { opacity: 0.5 },
  message: { gap: 8, marginBottom: 8 },
});
