import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { subMonths } from 'date-fns/subMonths';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { getSessionsInPeriod, PERIODS, type Period, type PeriodName } from '@/domain/exports/periods';
import type { Session, SessionKind } from '@/domain/session/types';
import { formatDate, now } from '@/domain/time';
import { type TextKey, t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useHomeNavigation } from '@/navigation';
import { useTrackingEvent } from '@/platform/analytics';
import { log } from '@/platform/log';
import { dateToHumanReadable } from '@/state/figures';
import { getFinishedSessions } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import { Button, hapticSoft, useOneAtATime } from '@/ui/buttons';
import { CalendarIcon } from '@/ui/icons';
import { useScreenBottomInset } from '@/ui/layout';
import { TabView } from '@/ui/misc';
import { useConfirm, useLoginConfirm, useNativeDatePicker } from '@/ui/modals';
import { ScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Rows } from '@/ui/settings';
import { useTheme } from '@/ui/theme';
import { showToast } from '@/ui/toast';
import { exportSessionsToPDF } from '@/views/session';

const presets: [name: PeriodName, label: TextKey, pattern: string][] = [
  ['last_year', 'Settings.pdfExportKeys.lastYear', 'yyyy'],
  ['this_year', 'Settings.pdfExportKeys.thisYear', 'yyyy'],
  ['last_quarter', 'Settings.pdfExportKeys.lastQuarter', "'Q'Q yyyy"],
  ['this_quarter', 'Settings.pdfExportKeys.thisQuarter', "'Q'Q yyyy"],
  ['last_month', 'Settings.lastMonth', 'MMMM yyyy'],
  ['this_month', 'Settings.pdfExportKeys.thisMonth', 'MMMM yyyy'],
];

const kinds: [kind: SessionKind | undefined, label: TextKey][] = [
  [undefined, 'Settings.pdfExportKeys.tournamentsAndCash'],
  ['Tournament', 'Settings.pdfExportKeys.onlyTournaments'],
  ['Cashgame', 'Settings.pdfExportKeys.onlyCashgames'],
];

const useDatesError = ({ start, end }: Period): string | undefined =>
  end < start ? 'The start date of your interval can not be after the end date.' : undefined;

/** Has the PDFs of a period's sessions sent to the player. */
export function PdfExportScreen() {
  const { goBack } = useHomeNavigation();
  const paddingBottom = useScreenBottomInset();
  const finished = useAppSelector(getFinishedSessions);
  const [tab, setTab] = useState<'presets' | 'custom'>('presets');
  const [preset, setPreset] = useState<PeriodName>('this_year');
  const [custom, setCustom] = useState<Period>(() => ({
    start: startOfDay(subMonths(now(), 1)),
    end: now(),
  }));
  const [kind, setKind] = useState<SessionKind>();
  const datesError = useDatesError(custom);
  const { request, loading } = useRequest();
  useTrackingEvent('OPEN_PDF_EXPORT');

  const period = tab === 'presets' ? PERIODS[preset](now()) : custom;
  const sessions = getSessionsInPeriod(finished, period, kind);
  const selectTab = (key: typeof tab) => {
    hapticSoft();
    setTab(key);
  };

  return (
    <ScreenContainer withBackButton onClose={goBack} testID="PdfExportScreen">
      <ScreenTitle>{t('Settings.exportSessionsTitle')}</ScreenTitle>
      <TabView
        wide
        tabs={[
          { key: 'presets', name: t('Settings.presets') },
          { key: 'custom', name: t('Settings.customParams') },
        ]}
        selectedKey={tab}
        onSelectKey={selectTab}
        style={styles.tabs}
      />
      <ScreenBody paddingBottom={16}>
        {tab === 'presets' ? (
          <Presets selected={preset} onSelect={setPreset} />
        ) : (
          <CustomPeriod period={custom} error={datesError} onChange={setCustom} />
        )}
        <Rows
          rows={kinds.map(([choice, label]) => ({
            type: 'selectable',
            label: t(label),
            value: choice === kind,
            onPress: () => setKind(choice),
          }))}
        />
      </ScreenBody>
      <View style={[styles.bar, { paddingBottom }]}>
        <Button
          text={t('Settings.generatePdfs', { count: sessions.length })}
          disabled={Boolean(datesError) || !sessions.length}
          loading={loading}
          onPress={() => void request(sessions)}
        />
      </View>
    </ScreenContainer>
  );
}

function Presets({ selected, onSelect }: { selected: PeriodName; onSelect: (name: PeriodName) => void }) {
  return (
    <Rows
      rows={presets.map(([name, label, pattern]) => {
        const { start, end } = PERIODS[name](now());
        return {
          type: 'selectable',
          label: `${t(label)} (${formatDate(start, pattern)})`,
          details: `${formatDate(start, 'PP')} - ${formatDate(end, 'PP')}`,
          value: name === selected,
          onPress: () => onSelect(name),
        };
      })}
    />
  );
}

interface CustomPeriodProps {
  period: Period;
  error: string | undefined;
  onChange: (change: (period: Period) => Period) => void;
}

function CustomPeriod({ period, error, onChange }: CustomPeriodProps) {
  const { colors } = useTheme();
  const { showDatePicker } = useNativeDatePicker();
  return (
    <Rows
      error={error}
      rows={[
        {
          label: dateToHumanReadable(period.start),
          details: t('Settings.startDate'),
          Icon: CalendarIcon,
          iconColor: colors.green,
          onPress: () =>
            showDatePicker({
              title: t('Settings.setStartDateOfInterval'),
              onSelect: (day) => onChange(({ end }) => ({ start: startOfDay(day), end })),
            }),
        },
        {
          label: dateToHumanReadable(period.end),
          details: t('Settings.endDate'),
          Icon: CalendarIcon,
          iconColor: colors.red100,
          onPress: () =>
            showDatePicker({
              title: t('Settings.setEndDateOfInterval'),
              onSelect: (day) => onChange(({ start }) => ({ start, end: endOfDay(day) })),
            }),
        },
      ]}
    />
  );
}

function useRequest() {
  const { user } = useAuthContext();
  const { showConfirm } = useConfirm();
  const { showLoginConfirm } = useLoginConfirm();
  const [loading, setLoading] = useState(false);
  const oneAtATime = useOneAtATime();

  const request = oneAtATime(async (sessions: readonly Session[]) => {
    if (!user) return showLoginConfirm({ text: 'You need to be signed in to create PDFs of your sessions.' });
    setLoading(true);
    try {
      await exportSessionsToPDF(sessions);
      showConfirm({
        title: 'Export started',
        text: 'We started generating a ZIP export and will send it to the email that is associated with this account. This can take a few minutes, depending on the amount of sessions & ticket scans.',
        buttons: [{ text: 'OK', type: 'secondary' }],
      });
    } catch (error) {
      log.warn('No PDFs of a period', error);
      showToast({
        type: 'error',
        title: say('The PDFs were not requested.'),
        message: error instanceof Error ? error.message : undefined,
      });
    } finally {
      setLoading(false);
    }
  });
  return { request, loading };
}

const styles = StyleSheet.create({
  tabs: { marginBottom: 16 },
  bar: { width: '100%', paddingTop: 12 },
});
