/*
 * Holds the texts of the FAQ and the tags they are found by. The entries are written as compact
 * tuples and turned into objects with ids when the list is asked for, which is also when the
 * button names are translated. The tags for the filter are not kept anywhere else: they are
 * gathered from the entries, so a new tag on an entry is enough to make it appear.
 */
import { t } from '@/i18n';

export interface QuestionEntry {
  /**
   * Unique within one list, but taken from the position there. It is fit for keys and for
   * remembering what is open, not for storing, since an entry put in front shifts the ids of those
   * that follow.
   */
  id: string;
  question: string;
  /**
   * Plain text. A blank line in it parts two paragraphs.
   */
  answer: string;
  /**
   * In lower case, as they are compared letter by letter; a second spelling would make a second
   * tag.
   */
  tags: readonly string[];
}

/** What players ask first. Answers name buttons as they read in the player's language. */
export function getQuestions(): QuestionEntry[] {
  // Sessions have a tab of the same name.
  const more = 'Press “More” in the bar at the bottom and open';
  // Written to follow “its” in an answer, just as the text above is written to be followed by a
  // name in quotes. Rewording either one changes the sentences of several answers.
  const sessionMore = `“${t('SessionScreen.more')}” tab`;
  // The question, its answer, then its tags, as many as it needs. The order of the entries is the
  // order on the screen, and it also decides the order of the tags. Line breaks and spaces inside
  // a template become part of the answer, so a second paragraph has to start at the left edge,
  // whatever the indentation around it. Names passed to `t` are looked up on each call of the
  // function; those typed out in quotes read the same in every language.
  const entries: [question: string, answer: string, ...tags: string[]][] = [
    [
      'How do I scan tournament receipts into a session?',
      `Open the session of the tournament, press + and choose “${t('SessionScreen.scanTournamentTicket')}”.

All documents of a session stand on its ${sessionMore}. “${t('SessionScreen.scanDocument')}” is there too, also for cash games.`,
      'tracking',
    ],
    [
      'How do I track a tournament that runs over several days?',
      `Switch on “${t('HomeScreen.multipleDays')}” in the form of the new tournament. At the end of a day, press “${t('SessionScreen.bag')}” in the session and enter your stack. The clock stops.

When the next day begins, press “${t('SessionScreen.resume')}” there.`,
      'tracking',
    ],
    [
      'How do I keep track of my casino balances?',
      `${more} “${t('ToolsScreen.casinoBalances')}”. Press + and pick the venue, then press “${t('ToolsScreen.deposit')}” or “${t('ToolsScreen.withdraw')}” whenever money moves.

Once there is money on it, new sessions at that venue offer “${t('SessionScreen.payFromBalance')}”.`,
      'tracking',
    ],
    [
      'How do I make a PDF export of my sessions?',
      `For one session, open it and press “${t('SessionScreen.generatePDFExport')}” on its ${sessionMore}.

For a whole period, press “More” in the bar at the bottom and open “PDF Export”. The documents come by email.`,
      'exports',
      'accounting',
    ],
    [
      'Which exports help me with my accounting and taxes?',
      `${more} “PDF Export”. Choose a year, a quarter or a month, and you get a document for each session by email.

If your accountant prefers a spreadsheet, take “CSV Export” in the same place.`,
      'exports',
      'accounting',
    ],
    [
      'How do I get a CSV export of my session history?',
      `${more} “CSV Export”. Choose the fields and the timeframe, press “${t('Settings.generateReport')}”, and share the link to the file.`,
      'exports',
      'accounting',
      'csv',
    ],
    [
      'How do I sell action to other players?',
      `${more} “Staking”, then press “Create New Package”. Add your tournaments, your markup and how much you sell.

Then share the package, so that others can request a stake.`,
      'staking',
    ],
    [
      'How do I buy action from other players?',
      `Press “${t('Common.feed')}” in the bar at the bottom and search for the player. Their profile lists what they sell under “Staking”: choose a package and press “Request stake”.

To see what you have bought, press “More” in the bar at the bottom, open “Staking” and choose “Buying”.`,
      'staking',
    ],
    [
      'Where do I find the chip graph of a session?',
      `Open the session and choose its “${t('SessionScreen.stats')}” tab.

The graph follows the stacks that you enter: press + in the session, then “${t('SessionScreen.addPost')}”.`,
      'tracking',
      'statistics',
    ],
    [
      'How do I copy my schedule into the calendar of my phone?',
      `Press the gear on the home screen, choose “Calendar”, and switch on “Sync my schedule with device calendar”.

Stackory makes a calendar of its own there and leaves your others as they are.`,
      'calendar',
    ],
    [
      'How do I start my usual sessions faster?',
      `With presets. Fill in the form of a new session, press “${t('CreateSession.presets')}” at the bottom and then “${t('CreateSession.createNewPreset')}”.

From then on, one press on the preset in that list fills in the form.`,
      'tracking',
    ],
    [
      'Can I have several bankrolls?',
      `Yes. Swipe your bankroll on the home screen to the left and press “Add New Bankroll”.

The forms of new sessions then have a row “${t('HomeScreen.bankroll')}”, where you choose the one that pays.`,
      'tracking',
    ],
    [
      'What if I play in another currency than that of my bankroll?',
      `Choose the session’s currency in its form. Stackory converts the result into the currency of the bankroll.

It takes the current rate. If yours was different, change “${t('HomeScreen.exchangeRate')}” just below.`,
      'tracking',
    ],
    [
      'Can I hide my results while I play?',
      `Yes, with the focus mode. Press the eye beside your bankroll on the home screen, and press it again to see your results.

“${t('Settings.focusMode')}” in the settings, behind the gear on the home screen, does the same.`,
      'tracking',
    ],
    [
      'Who can see my sessions?',
      `Only you, until you share them. A tournament that you start from a staking package is also shown to your stakers.

The button at the top of a session, such as “Just Me”, tells who sees it. Press it to change that. Your notes always stay private.`,
      'tracking',
      'social',
    ],
    [
      'How do I share a session with others?',
      `Open the session and press “${t('SessionScreen.shareSession')}” on its ${sessionMore}. Choose “Everyone”, or “Restricted” for some of your followers.

You can also copy the link there and send it to friends.`,
      'social',
    ],
    [
      'How do I find tournaments nearby?',
      `Press “${t('Common.planner')}” in the bar at the bottom and choose “Events”. Press “Allow location access” there to see the nearest festivals first.`,
      'tracking',
      'calendar',
    ],
  ];
  // The rest pattern collects what follows the answer, so “csv” on the sixth entry arrives as the
  // last of three tags. Positions count from 0 and ids from 1: the first entry gets “1” and the
  // seventeenth “17”.
  return entries.map(([question, answer, ...tags], place) => ({
    id: `${place + 1}`,
    question,
    answer,
    tags,
  }));
}

/**
 * A Set drops repeats and keeps the order of first appearance. “tracking” stands on ten entries
 * but comes out once, at the front, because the first entry has it; “social” comes last, as it
 * first turns up on the fifteenth. An empty list gives no tags.
 */
export const getTagsFromQuestions = (entries: readonly QuestionEntry[]): string[] => [
  ...new Set(entries.flatMap(({ tags }) => tags)),
];
