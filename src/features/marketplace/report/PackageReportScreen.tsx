/*
 * Shows a package owner one report: whether it was sent, the owner's own result and a row for each
 * staker. The report from the route is on screen at once and gives way to the one from the server
 * when that arrives. Status, ReportPlayer and ReportStaker all read this one object, so they
 * change together. Status sends the report and falls back on the screen's refetch when sending
 * isn't confirmed. The player and the stakers end in the same Result row, which hands the current
 * report on to the detail screen.
 */
import { View } from 'react-native';
import { type PackageReportFragmentFragment as PackageReport, usePackageReportQuery } from '@/api/operations';
import { useProfile } from '@/api/profile';
import { formatCurrency, formatMarkup, formatMoney, formatShare, getSymbolForCurrency } from '@/domain/money';
import { getNameForStaker, getNetProfitOfPlayer, getNetProfitOfStaker } from '@/domain/staking';
import { t } from '@/i18n';
import { type ScreenProps, useHomeNavigation } from '@/navigation';
import { useFigures } from '@/state/figures';
import { AvatarCircle } from '@/ui/avatar';
import { Button, SafeTouchable, useOneAtATime } from '@/ui/buttons';
import { ReportSection } from '@/ui/cards';
import { CheckCircleIcon, FilePdfIcon } from '@/ui/icons';
import { CardColumn } from '@/ui/misc';
import { useTellFailure } from '@/ui/modals';
import { ScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Chevron } from '@/ui/sections';
import { PartialBoldText, Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { PersonName, type PersonProps } from '@/views/package';
import { useApprovePackageReport } from './useApprovePackageReport';

/** One report of an own package: who won or lost what, and whether the stakers know. */
export function PackageReportScreen({ route, navigation }: ScreenProps<'PackageReport'>) {
  const styles = useStyles();
  const theme = useTheme();
  const { formatCardDate } = useFigures();
  const { id } = route.params.report;
  // Asked for by id, because the copy in the route stays as it was when the screen opened and
  // wouldn't show that the report has been sent since.
  const { data, refetch } = usePackageReportQuery({ variables: { input: { id } } });
  const report = data?.packageReport ?? route.params.report;
  // With three stakers the places are 0, 1 and 2, and the row at place 2 counts as the last and
  // loses its divider.
  const stakers = report.stakers.map((staker, place) => (
    <ReportStaker
      // biome-ignore lint/suspicious/noArrayIndexKey: a report's stakers keep their places.
      key={place}
      staker={staker}
      report={report}
      isLast={place === report.stakers.length - 1}
    />
  ));
  return (
    <ScreenContainer wide white withBackButton onClose={navigation.goBack} testID="PackageReportScreen">
      <ScreenTitle>Package Report</ScreenTitle>
      <ScreenBody contentContainerStyle={styles.page}>
        <Text small color="general.textColorLight">
          {t('Staking.Report.reportFrom')} {formatCardDate(report.timestamp)}
        </Text>
        <Status report={report} askAgain={async () => (await refetch()).data?.packageReport?.approved} />
        <ReportSection title="My action">
          <ReportPlayer report={report} />
        </ReportSection>
        <ReportSection title={t('Staking.Report.stakers')} hint={t('Staking.stakersHint')}>
          <CardColumn>{stakers}</CardColumn>
        </ReportSection>
        <View style={styles.info}>
          <FilePdfIcon size={24} color={theme.purpleText} />
          <PartialBoldText
            small
            useBoldInsteadOfMedium
            content="**Reports can now be shared as PDF!** Use the share button on your report or a staker's report."
            style={styles.text}
          />
        </View>
      </ScreenBody>
    </ScreenContainer>
  );
}

/**
 * The refetch is passed in as a plain question, so Status needs to know nothing of the query. An
 * undefined answer counts as not sent.
 */
interface StatusProps {
  report: PackageReport;
  /** Answers whether the server holds the report as sent. */
  askAgain: () => Promise<boolean | undefined>;
}

function Status({ report: { id, approved }, askAgain }: StatusProps) {
  const styles = useStyles();
  const { successColor } = useTheme().general;
  const tellFailure = useTellFailure();
  // The loading flag covers the sending itself, not the question to the server that may follow it.
  const { approveReport, loading } = useApprovePackageReport();
  const oneAtATime = useOneAtATime();
  // Sending and checking run as one guarded action, so a second press can't start another beside
  // it. The server is asked only if approveReport doesn't confirm, and a failed question counts as
  // a no. The player therefore sees a failure only when neither step confirms the report. The
  // refetch also renews the query's data, so a report that did arrive shows as sent.
  const send = oneAtATime(async () => {
    // An answer may be lost on its way back.
    if ((await approveReport(id)) || (await askAgain().catch(() => false))) return;
    // Reached only after both the sending and the check came back without a yes.
    tellFailure();
  });
  return (
    <ReportSection title="Status">
      {approved ? (
        <View style={styles.sent}>
          <CheckCircleIcon size={20} weight="fill" color={successColor} />
          <Text small style={styles.text}>
            This report has been sent to your stakers.
          </Text>
        </View>
      ) : (
        <View style={styles.send}>
          <Text small>Your stakers that use Stackory will be able to view their own report.</Text>
          <Button text="Send report to stakers" loading={loading} onPress={() => void send()} />
        </View>
      )}
    </ReportSection>
  );
}

/** The seller's own result, markups included. */
function ReportPlayer({ report }: { report: PackageReport }) {
  const { navigate } = useHomeNavigation();
  // The report is the player's own, so handle and picture come from the profile, not from the
  // report. Both stay undefined until it has loaded, and the row shows without them.
  const profile = useProfile().data?.profile;
  // The profit is in cents: -12550 becomes -125.5. The same number is formatted as text and passed
  // on as the amount, so the two agree.
  const amount = getNetProfitOfPlayer(report) / 100;
  return (
    <Result
      isLast
      name="Player (me)"
      handle={profile?.handle}
      avatarUrl={profile?.avatarUrl}
      amount={amount}
      text={formatCurrency(amount, getSymbolForCurrency(report.currency))}
      onPress={() => navigate('PlayerReport', { report })}
    />
  );
}

/**
 * The whole report comes along with the staker, since both the profit and the detail screen need
 * it.
 */
interface ReportStakerProps {
  staker: PackageReport['stakers'][number];
  report: PackageReport;
  isLast: boolean;
}

function ReportStaker({ staker, report, isLast }: ReportStakerProps) {
  const { navigate } = useHomeNavigation();
  // A staker may have no user, in which case handle and picture are missing and the name is left
  // to getNameForStaker. A markup of zero or none gives false in the list of facts instead of a
  // text.
  const { user, markup, percentageBought } = staker;
  // In cents until divided, as for the player: 4200 becomes 42.
  const amount = getNetProfitOfStaker(staker, report) / 100;
  return (
    <Result
      isLast={isLast}
      name={getNameForStaker(staker)}
      handle={user?.handle}
      avatarUrl={user?.avatarUrl}
      facts={[`- ${formatShare(percentageBought)}`, !!markup && `- ${formatMarkup(markup)} markup`]}
      amount={amount}
      text={formatMoney({ currency: report.currency, amount })}
      onPress={() => navigate('StakerReport', { report, staker })}
    />
  );
}

/**
 * The amount and its text come separately because the callers format differently. They must
 * describe the same value, in whole currency units rather than cents.
 */
interface ResultProps extends PersonProps {
  amount: number;
  text: string;
  isLast: boolean;
  onPress: () => void;
}

/** What one of them won or lost; it leads to how. */
function Result({ amount, text, isLast, onPress, ...person }: ResultProps) {
  // What remains after taking out the row's own props describes the person and goes to PersonName
  // unchanged, facts included.
  const styles = useStyles();
  return (
    <SafeTouchable style={[styles.result, isLast && styles.last]} onPress={onPress}>
      <AvatarCircle url={person.avatarUrl} size={36} />
      <View style={styles.text}>
        <PersonName {...person} />
        <Text small>
          Net profit:{' '}
          <Text small medium moneyValue={amount}>
            {text}
          </Text>
        </Text>
      </View>
      <Chevron />
    </SafeTouchable>
  );
}

/**
 * The last row's style follows the common one in the style list, so its zero width wins over the
 * divider.
 */
const useStyles = makeStyles((theme) => ({
  page: { gap: 20, paddingHorizontal: 12 },
  sent: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  send: { gap: 12, padding: 12 },
  text: { flex: 1, gap: 2 },
  result: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderBottomWidth: 1,
    borderColor: theme.home.section.seperator,
  },
  last: { borderBottomWidth: 0 },
  info: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.focusBadge.themedBackground,
  },
}));
