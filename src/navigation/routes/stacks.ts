import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';

export interface Stack extends StackNavigationOptions {
  /** The screen it begins with. */
  first: string;
  /** Where it opens. */
  in?: string;
  /** Each navigation opens a new screen, also of the route that is in front: going back retraces every step. */
  opensAnew?: boolean;
}

/** Every navigator. `Root` fills the phone, `Main` holds the tabs, the chats lie in a sheet of their own. */
export const stacks = {
  Root: { first: 'Main' },
  Main: { in: 'Root', first: 'HomeStack', presentation: 'card' },

  StatsStack: { in: 'Main', first: 'Stats' },
  SocialStack: { in: 'Main', first: 'Feed' },
  HomeStack: { in: 'Main', first: 'Home' },
  MyScheduleStack: { in: 'Main', first: 'MyScheduleScreen' },
  ToolsStack: { in: 'Main', first: 'Tools' },

  SettingsStack: { in: 'Root', first: 'Settings' },
  BankrollStack: { in: 'Root', first: 'ManageBankroll' },
  StakingPackageStack: { in: 'Root', first: 'ChoosePackageType' },
  StakingOnboardingStack: { in: 'Root', first: 'StakingIntro' },
  CalendarStack: { in: 'Root', first: 'Calendar', opensAnew: true },
  PublicHandStack: { in: 'Root', first: 'PublicHand' },
  TableDrawStack: { in: 'Root', first: 'TableDraw' },
  ChipCountTableStack: { in: 'Root', first: 'ChipCountTable' },
  FAQStack: { in: 'Root', first: 'FAQ' },

  ChatStack: { first: 'ChatConversationList' },
  CreateChatStack: { in: 'ChatStack', first: 'CreateChat', presentation: 'modal' },
} as const satisfies Record<string, Stack>;

export type StackName = keyof typeof stacks;

interface Extras<Params> {
  /** The stack keeps one screen for each of its answers. */
  keyedBy?(params: NonNullable<Params>): string;
  initialParams?: Partial<Params>;
}

/** A screen's places, and what it is given. */
export interface Route<Params, Place extends StackName = StackName> extends Extras<Params> {
  places: readonly Place[];
  options: StackNavigationOptions;
  /** For the compiler alone. */
  params?: Params;
}

/** Routes that open in these stacks: `const page = within('HomeStack')`, then `Live: page<{ sessionId: string }>()`. */
export const within =
  <Place extends StackName>(...places: Place[]) =>
  <Params = undefined>({
    keyedBy,
    initialParams,
    ...options
  }: Extras<Params> & StackNavigationOptions = {}): Route<Params, Place> => ({
    places,
    keyedBy,
    initialParams,
    options,
  });

/** Above the tabs, over all else. */
export const above = within('Root');
/** Pages that several tabs have, so that they open within the tab the player is in. */
export const socialPage = within('SocialStack', 'HomeStack', 'MyScheduleStack');
export const toolPage = within('HomeStack', 'ToolsStack');

export const noSwipe = { gestureEnabled: false } as const;
export const seeThrough = {
  presentation: 'transparentModal',
  ...TransitionPresets.ModalFadeTransition,
  cardOverlayEnabled: false,
} as const;
