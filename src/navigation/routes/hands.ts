/*
 * Places the screens for hands and players, many of them in several stacks so that they open where
 * the player already is. `Hands` is also part of the chat stack, and `Player` can open at the root
 * above the tabs.
 */
import type { Hand } from '@/domain/hand/types';
import type { Player } from '@/domain/player/types';
import { above, toolPage, within } from './stacks';

export type CreateHandParams = {
  sessionId?: string;
  /**
   * Names the only stacks that may be asked for; both of them hold `Hands`, `HandEditor` and
   * `ReplayHand`.
   */
  returnToStack?: 'HomeStack' | 'ToolsStack';
  navigateToSessionOnComplete?: boolean;
  currency?: string;
  location?: string;
  stake?: string;
  tableSize?: number;
  mttName?: string;
  enableBbAnte?: boolean;
  enableStraddles?: boolean;
  effStackSize?: number;
};

export const routes = {
  Hands: within('HomeStack', 'ToolsStack', 'SettingsStack', 'ChatStack')<
    { hands?: Hand[]; onSelectHand?: (hand: Hand) => void; fromToolsStack?: boolean } | undefined
  >(),
  CreateHand: above<CreateHandParams | undefined>(),
  // A swipe that scrolls the strip must not close the editor.
  HandEditor: toolPage<{
    /**
     * The whole record is passed, so the editor can open a hand that has no id to be looked up by.
     */
    hand: Hand;
    hideStraddles?: boolean;
    navigateToSessionOnComplete?: boolean;
    type?: 'CREATE';
  }>({ gestureEnabled: false }),
  ReplayHand: within('HomeStack', 'ToolsStack', 'SettingsStack')<{ handId: string }>(),
  ExploitAnalysis: above<{ hand: Hand }>(),
  PublicHand: within('PublicHandStack')<{ handRef: string }>(),

  Players: within('HomeStack', 'ToolsStack', 'SettingsStack')<
    { onPlayerSelect?: (player: Player) => void } | undefined
  >(),
  Player: within('Root', 'HomeStack', 'ToolsStack', 'SettingsStack')<{
    playerId: string;
    isNewPlayer?: boolean;
    onSave?: (player: Player) => void;
  }>(),
};
