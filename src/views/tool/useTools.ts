/*
 * Builds the list of tools, each with its texts and what a press on it does. All but the last lead
 * to a screen through the home navigation, while the last one calls joinDiscord. The array and its
 * handlers are made anew on each call, so the translated texts are looked up again each time, and
 * nobody should rely on the identity of an entry.
 */
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { joinDiscord } from '@/ui/sections';
import type { ToolCardProps } from './ToolCard';

/**
 * Makes the id required, which the card itself leaves optional, so any tool of this list can be
 * given a star.
 */
interface Tool extends ToolCardProps {
  /**
   * Favourites are remembered by this id. It must be unique, and renaming one would leave its star
   * empty for players who had set it.
   */
  id: string;
  /** Where it leads within the app. */
}

/** Every tool, in the order in which players find them. */
export function useTools(): Tool[] {
  const { navigate } = useHomeNavigation();
  const tools: Tool[] = [
    {
      id: 'faq',
      iconName: 'FAQDuotone',
      titleText: 'Explore Stackory',
      smallText: 'See what Stackory can do for you',
      // Two names are needed here, as the screen lies within a nested navigator: first the stack,
      // then the screen to open in it.
      onPress: () => navigate('FAQStack', { screen: 'FAQ' }),
    },
    {
      id: 'handReplayer',
      iconName: 'CardsDuotone',
      titleText: 'Hand Replayer',
      smallText: 'View and manage your hand replays',
      // The one entry that sends a flag of its own along as a route parameter.
      onPress: () => navigate('Hands', { fromToolsStack: true }),
    },
    {
      id: 'staking',
      iconName: 'BoxDuotone',
      titleText: 'Staking',
      smallText: 'Manage your staking packages',
      onPress: () => navigate('Staking'),
    },
    {
      id: 'casinoBalances',
      iconName: 'BankDuotone',
      titleText: t('ToolsScreen.casinoBalances'),
      smallText: t('ToolsScreen.casinoBalancesDescription'),
      onPress: () => navigate('CasinoBalances'),
    },
    {
      id: 'dealCalculator',
      iconName: 'DealDuotone',
      titleText: 'Deal/ICM Calculator',
      smallText: t('ToolsScreen.dealCalculatorDescription'),
      onPress: () => navigate('DealCalculator'),
    },
    {
      id: 'handRanges',
      iconName: 'RangeDuotone',
      titleText: t('ToolsScreen.handRanges'),
      smallText: t('ToolsScreen.handRangesDescription'),
      onPress: () => navigate('HandRangeList'),
    },
    {
      id: 'equityVsHand',
      iconName: 'PercentageDuotone',
      titleText: t('ToolsScreen.equityVsHand'),
      smallText: t('ToolsScreen.equityVsHandDescription'),
      onPress: () => navigate('EquityVsHand'),
    },
    {
      id: 'notepad',
      iconName: 'NotebookDuotone',
      titleText: t('ToolsScreen.notepad'),
      smallText: t('ToolsScreen.notepadDescription'),
      onPress: () => navigate('Notepad'),
    },
    {
      id: 'csvExport',
      iconName: 'CSVDuotone',
      titleText: 'CSV Export',
      smallText: 'Get a CSV file with your session history',
      // Reached through the settings stack, in the same way as the FAQ above.
      onPress: () => navigate('SettingsStack', { screen: 'CSVExport' }),
    },
    {
      id: 'pdfExport',
      iconName: 'PDFDuotone',
      titleText: 'PDF Export',
      smallText: t('ToolsScreen.sessionPdfsDescription'),
      onPress: () => navigate('PdfExport'),
    },
    {
      id: 'playerNotes',
      iconName: 'PlayersDuotone',
      titleText: 'Player Notes',
      smallText: 'Edit player notes and avatars',
      onPress: () => navigate('Players'),
    },
    {
      id: 'joinDiscord',
      iconName: 'DiscordDuotone',
      titleText: 'Join our Discord',
      smallText: 'Get help and connect with other players',
      onPress: joinDiscord,
    },
  ];
  return tools;
}
