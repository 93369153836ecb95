import { colors } from './colors';

export type ThemeName = 'light' | 'dark';

export const fixedTheme = {
  font: {
    /** Text tries its flags in this order, here and in `size`. */
    family: { light: 'Inter-Light', regular: 'Inter-Regular', medium: 'Inter-Medium', bold: 'Inter-Bold' },
    size: {
      tiny: { fontSize: 10, lineHeight: 12 },
      mini: { fontSize: 12, lineHeight: 15 },
      small: { fontSize: 13, lineHeight: 17 },
      regular: { fontSize: 15, lineHeight: 20 },
      regularSpacious: { fontSize: 16, lineHeight: 24 },
      large: { fontSize: 18, lineHeight: 22 },
      XL: { fontSize: 20, lineHeight: 25 },
      XXL: { fontSize: 28, lineHeight: 32 },
    },
  },
};

const { black, white, tw } = colors;
const c = colors;
const both = <Value>(value: Value) => [value, value];

/** Every colour as [light, dark], side by side so that a change of one is checked against the other. */
const values = {
  sceneTitleColor: both('#fff'),
  oldHeaderTitleColor: both('#444'),
  textColor: both('#222'),
  subtleTextColor: ['#787878', '#aaa'],
  verySubtleTextColor: both('#ababab'),
  backgroundColor: ['#fff', '#000'],
  modalBackgroundColor: ['#fff', '#111'],
  headerBackgroundColor: both('#fff'),
  headerBorderColor: ['#f4f6f8', c.gray800],
  listBorderColor: both('#e5e5e5'),
  iconSelectedColor: ['#444', c.gray100],
  iconColor: both('#594bc9'),
  accentColor: ['#594bc9', '#e5e5e5'],
  buttonBackgroundColor: both('#ffffff'),
  buttonTextColor: both('#594bc9'),
  errorColor: both('#e74c3c'),
  successColor: both('#2ecc71'),
  secondTextColor: both('#787878'),
  footerBackgroundColor: ['#fcfcfc', '#111'],
  settingsTitleColor: ['#787878', c.gray150],
  wave: ['rgba(98, 56, 235, 1)', '#1a1a1a'],
  purpleText: [c.purple, '#9e84f3'],
  statusBarPusher: ['#6037e8', '#1a1a1a'],
  general: {
    textColor: [black, c.gray150],
    textColorLight: both(c.gray300),
    iconColorLight: ['#444', '#ddd'],
    iconColor: [black, white],
    secondaryIconColor: [c.gray175, c.gray300],
    placeholderColorLight: ['#a3a3a3', c.gray200],
    invertedTextColor: both(white),
    errorColor: [c.red100, '#e74c3c'],
    successColor: [c.green, '#2ecc71'],
    cardBackground: ['#f4f4f4', c.gray700],
  },
  badge: { background: ['#e5e7eb', c.gray700] },
  chat: {
    background: [tw.gray[100], black],
    utilityBackground: [white, c.gray900],
    inputBackground: [tw.gray[100], c.gray700],
    message: {
      text: { me: both(white), other: [black, white] },
      link: { me: both(white), other: [black, white] },
      background: { me: both(tw.indigo[700]), other: [white, c.gray800] },
    },
    replyPreview: { background: { me: both('#5b21b6'), other: ['#f4f4f4', '#111'] } },
    emojiBubble: { background: ['#e8e8e8', c.gray800] },
  },
  liveSessionBanner: {
    background: ['#334155', '#252f3e'],
    button: both('#ffffff26'),
    online: { background: both('#16a34a'), border: both('#ffffff44') },
  },
  joinDiscord: { icon: both('#5865F2') },
  emojiPicker: {
    background: [white, c.gray800],
    category: [c.gray600, c.gray400],
    categoryUnderline: [c.purple, '#9e84f3'],
    search: { placeholder: [c.gray600, c.gray400], background: [tw.zinc[100], c.gray700] },
  },
  searchResult: { background: [white, c.gray800], selectedFill: [c.purple, c.purpleLight] },
  tweetTable: { divider: ['#e5e7eb', c.gray700] },
  inlineCard: { border: ['#ccc', '#333'], background: ['#ffffff', '#ddd'] },
  home: {
    avatarBorder: [white, c.gray700],
    tab: { highlighted: [c.purple, white], default: [c.gray400, c.gray400] },
    buttonBorder: ['#e5e7eb', c.gray700],
    newSessionButton: { background: both(c.purple) },
    quickAction: {
      background: [white, c.gray800],
      iconBackground: [tw.violet[100], c.gray700],
      icon: [c.purple, white],
    },
    header: { icon: both(white), text: both(white) },
    liveOrPastDialog: { button: [c.gray45, c.gray700] },
    liveSessionCard: { iconColor: [c.gray600, c.gray150] },
    section: { seperator: [c.gray150, c.gray700], chevron: [c.gray400, c.gray400] },
    bankrollSection: {
      border: ['#e5e7eb', c.gray700],
      background: [white, c.gray800],
      currencyBackground: [c.gray45, c.gray700],
    },
  },
  picker: { background: [c.gray100, black] },
  importDataCTA: {
    background: [tw.gray[100], c.gray800],
    appBorder: ['#e5e7eb', c.gray700],
    text: [c.gray800, c.gray150],
    letUsKnowText: [c.gray600, c.gray400],
  },
  errorState: { background: ['#fef2f2', '#2a1416'], border: ['#fecaca', '#7f1d1d'] },
  post: {
    sessionButton: [c.gray45, c.gray700],
    background: [white, c.gray800],
    date: [c.gray600, c.gray400],
    emoji: {
      default: {
        text: [c.gray800, c.gray150],
        background: [tw.gray[100], c.gray700],
        border: ['#e5e7eb', c.gray650],
      },
      self: {
        text: ['#3718a4', c.gray150],
        background: ['#E8E9FD', '#4338ca99'],
        border: ['#5865F2', '#4338ca'],
      },
    },
  },
  feed: {
    searchResult: { background: [white, c.gray800], button: [c.gray45, c.gray700] },
    avatar: { border: [white, c.gray700], staleStoryBorder: ['#d9d9d9', c.gray650] },
    input: { background: [c.gray45, c.gray700], placeholder: [c.gray600, c.gray400] },
  },
  chart: {
    stroke: both(c.purple),
    axisLine: ['#00000033', '#777'],
    label: ['#00000088', '#999'],
    modal: {
      informationIcon: ['#aaa', '#ccc'],
      informationText: ['#ababab', '#ccc'],
      selectedLine: ['#dddddd', '#777'],
    },
  },
  expenses: {
    background: [c.gray45, c.gray800],
    selectedOption: both(c.purple),
    icon: { default: [c.gray600, c.gray600], selected: both(c.purple) },
    text: { default: [c.gray800, c.gray150], selected: [c.purple, '#9e84f3'] },
  },
  money: { positive: [c.green, '#2ecc71'], negative: [c.red100, '#e74c3c'], neutral: both(c.gray) },
  button: {
    primary: { background: both(c.purple), text: both(white), icon: both(white) },
    secondaryLight: {
      background: [c.gray45, c.gray700],
      text: [c.gray700, white],
      icon: ['#0a0a0a', c.gray150],
    },
    secondary: { background: ['#e5e7eb', c.gray700], text: [c.gray700, white], icon: ['#0a0a0a', c.gray150] },
    cancel: { background: [c.gray150, c.gray700], text: [c.gray700, white], icon: ['#0a0a0a', c.gray150] },
    danger: { background: [c.gray45, c.gray700], text: [c.red200, '#e74c3c'], icon: ['#0a0a0a', c.gray150] },
    destructive: { background: [c.red200, '#9f1239'], text: both(white), icon: ['#0a0a0a', c.gray150] },
  },
  heatMap: {
    cell: ['#7e22ce', '#a855f7'],
    empty: ['#00000011', '#ffffff1a'],
    today: ['#00000055', '#ffffff66'],
  },
  handRange: {
    border: ['#d9d9d9', c.gray650],
    background: [tw.gray[100], c.gray800],
    text: [black, c.gray150],
  },
  legacyNumber: { text: [c.gray800, c.gray150], lightText: [c.gray600, c.gray400] },
  tools: {
    card: { title: [black, white], smallText: [c.gray600, c.gray400], number: [c.purple, '#9e84f3'] },
    pokerOdds: { mainText: [black, white], exampleText: [c.gray600, c.gray400] },
  },
  card: { background: [white, c.gray800], border: ['#eee', c.gray700], highlight: [c.gray5, c.gray700] },
  session: {
    privacyModal: {
      copyLink: {
        background: [tw.violet[100], c.gray700],
        text: [c.purple, white],
        icon: [c.purple, c.gray150],
      },
      input: { background: [tw.zinc[100], c.gray700] },
    },
    detailsCard: {
      privacy: {
        icon: [c.gray600, c.gray150],
        text: [c.gray600, c.gray150],
        background: [c.gray45, c.gray700],
      },
      money: [black, white],
      expenses: [c.gray600, c.gray400],
      inFor: [c.tw.gray[500], c.gray400],
    },
    tabs: {
      background: { default: [c.gray45, c.gray800], selected: ['#dcdce0', c.gray650] },
      text: { default: [c.gray600, c.gray400], selected: [black, white] },
    },
    note: {
      underlay: ['#e2e2e2', c.gray650],
      background: [c.gray45, c.gray800],
      text: [c.gray800, c.gray150],
      placeholder: [c.gray600, c.gray400],
    },
  },
  sessionCard: {
    subTitle: [c.tw.gray[500], c.gray400],
    ternaryTitle: [c.gray400, c.gray300],
    privacyCircle: [c.gray45, c.gray700],
    privacyIcon: [c.gray600, c.gray300],
    icon: [c.gray600, c.gray300],
  },
  cardPicker: { longPressText: [c.gray600, c.gray400], selectedBorder: [c.purple, '#7a58f0'] },
  dialog: { background: [white, black], closeIcon: [black, white], invertedCloseIcon: [white, black] },
  inputCard: { background: [c.gray45, c.gray800], label: [c.gray800, c.gray150] },
  input: {
    whiteBackground: ['#fff', black],
    background: [tw.zinc[100], c.gray700],
    text: [black, white],
    placeholder: [c.gray2, c.gray400],
    border: { width: both(1), radius: both(8), color: [c.gray4, c.gray800] },
    font: { family: both('Inter-Medium'), size: both(15) },
    height: both(44),
    label: { font: { family: both('Inter-Regular'), size: both(11) }, color: both(c.gray200) },
  },
  modal: { background: [white, c.gray800], contrastBackground: [white, black] },
  profileScreen: {
    bioText: [c.gray800, c.gray150],
    handle: [c.gray600, c.gray400],
    profileUrl: [c.purple, '#9e84f3'],
    avatarBorder: [white, black],
    socialButton: { background: [c.gray45, c.gray800], border: ['#e5e7eb', c.gray700] },
  },
  actionSheet: {
    background: both(white),
    closeIcon: {
      background: [c.gray150, c.gray700],
      icon: [c.gray600, c.gray400],
      highlight: [c.gray100, c.gray50],
    },
    button: {
      background: [c.gray45, c.gray700],
      borderColor: [c.gray50, tw.zinc[700]],
      highlight: [c.gray50, c.gray800],
    },
  },
  screenWithHeader: { title: [black, white], subTitle: [c.gray600, c.gray400] },
  calendar: {
    dayScreen: {
      labelColor: [c.gray600, c.gray400],
      valueColor: [black, white],
      seperator: ['#e5e7eb', c.gray700],
    },
    stopCard: {
      border: ['#e5e7eb', c.gray700],
      infoBackground: [white, c.gray800],
      background: [c.gray45, c.gray800],
      backgroundInTweet: [tw.gray[100], c.gray700],
      favoriteIcon: {
        border: ['#e5e7eb', c.gray650],
        background: [white, c.gray800],
        outline: [c.gray600, c.gray300],
        fill: both('#f59e0b'),
      },
      subLabels: [c.gray600, c.gray400],
    },
    dayCard: {
      icon: { default: [c.gray600, c.gray300], greyedOut: [c.gray175, c.gray650] },
      background: [c.gray45, c.gray800],
      backgroundInTweet: [tw.gray[100], c.gray700],
      dayBackground: ['#e2e2e2', c.gray650],
      dayBackgroundInTweet: ['#d9d9d9', c.gray650],
      border: ['#e5e7eb', c.gray700],
      day: [c.gray800, c.gray150],
      buyin: [black, white],
      name: [black, white],
      description: [c.gray600, c.gray400],
      calendarIcon: [c.gray600, c.gray300],
      stop: [c.gray600, c.gray400],
      starOutline: [c.gray400, c.gray400],
      play: ['#6d28d9', '#7e5cef'],
      playBorder: [tw.violet[200], '#4c3a8f'],
      sessionArrow: [c.gray400, c.gray400],
      greyedOutOpacity: [0.3, 0.5],
      labelBackground: [tw.violet[100], c.gray700],
      labelBorder: [tw.violet[200], c.gray650],
    },
    monthView: {
      todayText: [c.purple, '#9e84f3'],
      activityIndicator: [c.gray600, c.gray300],
      editText: [c.purple, '#9e84f3'],
      calendarIcon: [c.gray600, c.gray300],
      weekdayText: [c.gray600, c.gray400],
      titleBackground: [white, black],
      day: {
        dot: ['#6d28d9', '#7e5cef'],
        text: { default: [black, c.gray150], greyedOut: [c.gray2, c.gray600], today: both(white) },
        background: {
          default: [white, black],
          selected: ['#ede9fe', '#c4b5fd67'],
          greyedOut: [c.gray46, c.gray950],
        },
        border: [c.gray50, c.gray800],
      },
    },
    emptySchedule: { icon: [c.gray400, c.gray400], text: [c.gray600, c.gray400] },
    daySelector: { icon: [c.gray600, c.gray300] },
    search: { input: { background: [tw.zinc[100], c.gray700], placeholder: [c.gray600, c.gray400] } },
  },
  notification: { shadow: both(black), border: ['#e5e7eb', c.gray700], background: [white, c.gray800] },
  settings: {
    background: [c.gray100, black],
    textColor: [black, c.gray50],
    sectionTitleColor: both(c.gray200),
    sectionBackwardsCompatibleBorderColor: [c.gray50, c.gray900],
    itemTextColor: [black, c.gray50],
    itemBorderColor: [c.gray50, c.gray700],
    itemDetailsTextColor: [c.gray600, c.gray300],
    itemChevronColor: both(c.gray400),
    actionButtonTextColor: both(c.blue),
    actionButtonTextColorDisabled: both(c.gray200),
    sectionBackgroundColor: [white, c.gray900],
    searchFieldBackgroundColor: [c.gray150, c.gray700],
    searchFieldIconColor: both(c.gray200),
    closeIconColor: [tw.gray[200], tw.gray[900]],
  },
  bottomFloater: { background: [white, c.gray900], border: ['#e5e7eb', c.gray700] },
  commentScreen: {
    comment: {
      heart: { fill: both(tw.red[600]), outline: [c.gray400, c.gray400] },
      nrOfLikes: [c.gray600, c.gray400],
      option: [c.gray600, c.gray400],
      date: [c.gray600, c.gray400],
      displayName: [black, white],
      text: [c.gray800, c.gray150],
      background: [white, c.gray800],
      backgroundSelected: [tw.violet[50], c.gray700],
      emoji: { default: { background: [tw.gray[100], c.gray700], border: ['#e5e7eb', c.gray650] } },
    },
    bottomFloater: { border: ['#e5e7eb', c.gray700], background: [white, c.gray900] },
    input: {
      placeholder: [c.gray600, c.gray400],
      background: [tw.zinc[100], c.gray700],
      text: [black, white],
      border: ['#e5e7eb', c.gray650],
    },
  },
  tabView: {
    tab: {
      selected: { background: both(c.purple), color: both(white) },
      default: { background: [c.gray100, c.gray800], color: [black, white] },
      defaultModalBackground: { background: [white, c.gray800], color: [black, white] },
    },
    background: [c.gray100, c.gray800],
    modalBackground: [white, c.gray800],
  },
  feedbackCard: { background: [c.gray45, c.gray800] },
  reportButton: { subtleText: [c.gray600, c.gray400], chevron: both(c.gray400) },
  filterButton: { icon: [c.gray800, c.gray150] },
  filterModal: {
    subtitle: [c.gray600, c.gray400],
    checkbox: {
      selected: { background: both(c.purple), border: both(c.purple) },
      default: { background: [white, c.gray800], border: both(c.tw.gray[500]) },
    },
  },
  switch: { track: { enabled: both(c.green), disabled: both(c.gray100) } },
  staking: {
    reportSection: { background: [c.gray45, c.gray800] },
    findUserSection: { background: [c.gray45, c.gray800] },
    awaitingResponseBadge: { background: [tw.orange100, '#3b2412'], border: [tw.orange400, tw.orange700] },
  },
  stats: {
    chevronColor: both(c.gray400),
    subtleText: [c.gray600, c.gray400],
    card: {
      background: [c.gray45, c.gray800],
      darkBackground: ['#e5e7eb', c.gray700],
      highlight: ['#e2e2e2', c.gray650],
      darkHighlight: ['#d9d9d9', c.gray650],
      report: {
        rankText: [c.gray800, white],
        rankBackground: ['#e2e2e2', c.gray650],
        label: [c.gray600, c.gray400],
        alternateRow: ['#eee', '#2b2b2d'],
      },
    },
  },
  whatsnew: { icon: both(white), bubble: { background: both(c.red200), text: both(white) } },
  focusBadge: { themedBackground: [tw.violet[100], c.gray700], background: ['#e5e7eb', c.gray700] },
  oldBubbleColors: {
    green: both('#8FBD7C'),
    red: both('#D36E78'),
    yellow: both('#F1CB86'),
    orange: both('#EFAA76'),
    acqua: both('#8ED3C4'),
    blue: both('#9BBBE9'),
    purple: both('#9987E5'),
    gray: both('#939393'),
    pink: both('#C974E5'),
    brown: both('#B59B82'),
  },
  todoGuide: {
    highlightColor: [c.purple, '#9e84f3'],
    borderColor: ['#e5e7eb', c.gray700],
    background: [c.gray45, c.gray800],
    todo: { background: [white, c.gray700] },
  },
  tableDraws: { playerCard: { background: [c.gray45, c.gray800] } },
  newBubbleColors: { basic: ['#9ca3af', '#71717a'] },
  wonModal: {
    background: [white, tw.zinc[700]],
    foregroundSquareColor: [tw.zinc[100], tw.zinc[600]],
    textColor: [black, white],
    lightTextColor: [c.gray600, tw.zinc[300]],
  },
  cards: {
    background: ['#f3f4f6', '#262626'],
    backgroundDark: ['#e5e7eb', '#404040'],
    iconColor: [c.gray600, c.gray300],
  },
};

/** A pair becomes the value of one theme. */
type OneOf<Values> = {
  readonly [Key in keyof Values]: Values[Key] extends (infer Value)[] ? Value : OneOf<Values[Key]>;
};
export type Theme = OneOf<typeof values> & typeof fixedTheme & { name: ThemeName; colors: typeof colors };

function build(name: ThemeName): Theme {
  const place = name === 'dark' ? 1 : 0;
  const pick = (entry: object): unknown =>
    Array.isArray(entry)
      ? entry[place]
      : Object.fromEntries(Object.entries(entry).map(([key, value]) => [key, pick(value)]));
  return { ...fixedTheme, ...(pick(values) as OneOf<typeof values>), name, colors };
}

export const light = build('light');
export const dark = build('dark');
