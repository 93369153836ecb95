/*
 * Lists the switches for the sections of the home screen, for the question asked before a new
 * session and for streaks. Each row gets a selector to read its setting and an action to change
 * it, so the screen keeps no state of its own.
 */
import {
  getDisableSessionLiveOrPastDialog,
  getEnableStreaks,
  getHideHomeScreenHandReplayer,
  getHideHomeScreenStakingBought,
  getHideHomeScreenStakingSelling,
  getHideHomeScreenTools,
  getHideHomeScreenUpcoming,
  setDisableSessionLiveOrPastDialog,
  setEnableStreaks,
  setHideHomeScreenHandReplayer,
  setHideHomeScreenStakingBought,
  setHideHomeScreenStakingSelling,
  setHideHomeScreenTools,
  setHideHomeScreenUpcoming,
} from '@/state/settings';
import { SettingsPage, Toggle } from '@/ui/settings';

/**
 * Five of the settings store that a section is hidden, while their labels say "Show". These rows
 * carry the hides flag to mark that the label and the stored value have opposite senses: a stored
 * true for upcoming sessions belongs to "Show Upcoming" being off. The other two rows, the dialog
 * and the streaks, go without it because label and setting agree. A new row needs the flag exactly
 * when its label contradicts its setting.
 */
export function HomeScreenSettingsScreen() {
  return (
    <SettingsPage title="Home Settings" testID="HomeScreenSettingsScreen">
      <Toggle
        label="Show Upcoming"
        hint="Hide upcoming sessions from the home screen."
        read={getHideHomeScreenUpcoming}
        change={setHideHomeScreenUpcoming}
        hides
      />
      <Toggle
        label="Disable Live or Past Dialog"
        hint="Go straight to the create session screen, skipping the live or past session question."
        read={getDisableSessionLiveOrPastDialog}
        change={setDisableSessionLiveOrPastDialog}
      />
      <Toggle
        label="Show Favorite Tools"
        hint="Hide your favorite tools from the home screen."
        read={getHideHomeScreenTools}
        change={setHideHomeScreenTools}
        hides
      />
      <Toggle
        label="Show Hand Replayer"
        hint="Hide the hand replayer section from the home screen."
        read={getHideHomeScreenHandReplayer}
        change={setHideHomeScreenHandReplayer}
        hides
      />
      <Toggle
        label="Show Packages I'm Selling"
        hint="Hide the packages you're selling from the home screen."
        read={getHideHomeScreenStakingSelling}
        change={setHideHomeScreenStakingSelling}
        hides
      />
      <Toggle
        label="Show Packages I Bought"
        hint="Hide the packages you bought from the home screen."
        read={getHideHomeScreenStakingBought}
        change={setHideHomeScreenStakingBought}
        hides
      />
      <Toggle label="Enable Streaks" read={getEnableStreaks} change={setEnableStreaks} />
    </SettingsPage>
  );
}
