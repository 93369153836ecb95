import type { en } from './en';

type English = typeof en;

/** The texts that are shown in English whatever the language. */
type EnglishOnly =
  | 'Common.formatCards'
  | 'SessionScreen.scanTournamentTicket'
  | 'SessionScreen.addBag'
  | 'SessionScreen.bagToNextDay'
  | 'SessionScreen.addBust'
  | 'SessionScreen.bustedFromTournament'
  | 'SessionScreen.addPost'
  | 'SessionScreen.addAction'
  | 'SessionScreen.playersLeft'
  | 'SessionScreen.lockedUp'
  | 'Settings.breakMinutes'
  | 'Settings.usernameOnYoutube'
  | 'Settings.usernameOnTwitch'
  | 'Social.youHaveALiveSession'
  | 'Social.youHaveALiveSessionDescription'
  | 'Social.createGeneralUpdate'
  | 'Social.createSessionUpdate'
  | 'StatisticsScreen.avgRoiHint'
  | 'StatisticsScreen.totalRoi'
  | 'StatisticsScreen.totalRoiHint'
  | 'StatisticsScreen.totalBuyinsHintCash'
  | 'StatisticsScreen.totalBuyinsHintTournament'
  | 'StatisticsScreen.totalHandsPlayedHintCash'
  | 'ToolsScreen.globalNotesTitle'
  | 'ToolsScreen.notepad'
  | 'ToolsScreen.notepadDescription'
  | 'Staking.viewPurchasedPackages'
  | 'Staking.myPackages'
  | 'Staking.purchasedPackages'
  | 'Staking.editThisPackage';

export type Translation = {
  [Namespace in keyof English]: {
    [Key in keyof English[Namespace] as `${Namespace}.${Key & string}` extends EnglishOnly
      ? never
      : Key]: English[Namespace][Key];
  };
};
