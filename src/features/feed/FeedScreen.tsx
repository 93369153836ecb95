/*
 * Stacks the public feed, the feed of followed players and the user search as layers under one
 * floating bar, and raises the layer that is wanted. The chosen tab lives in the store, so the
 * bar's tabs and the layers agree without handing it to each other. The bar's opacity is one
 * shared value that goes to both lists and to the bar. Whether somebody is signed in decides on
 * the stories, and on whether the second feed can be shown at all.
 */
import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { useAuthContext } from '@/api/auth';
import { useProfile } from '@/api/profile';
import { type ScreenProps, useDisableBack, useReturnFromBackgroundOrFocus } from '@/navigation';
import { log } from '@/platform/log';
import { getWatchedSessions } from '@/state/device';
import { getHasSeenFeedOnboarding, getSelectedSocialTab, setSocialScreenTab } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Layer } from '@/ui/modals';
import { PlainScreenContainer, StatusBarPusher } from '@/ui/screens';
import { useTheme } from '@/ui/theme';
import { FeedItemList, SEARCH_HEIGHT, TABS_HEIGHT, useFeed, usePublicFeed } from '@/views/post';
import { LoadingState, UserSearchList, useUserSearch } from '@/views/user';
import { FeaturedAccounts } from './FeaturedAccounts';
import { FeedLoginState } from './FeedLoginState';
import { FeedOnboardingState } from './FeedOnboardingState';
import { StoryList } from './stories/StoryList';
import { type Stories, useStories } from './stories/useStories';
import { FeedTabs, TopBar, WATCHING_HEIGHT } from './TopBar';
import { useFieldFocus } from './useFieldFocus';
import { useValidateWatchedSessions } from './useValidateWatchedSessions';

/** What other players do and write, and the search for them. */
export function FeedScreen({ navigation, route }: ScreenProps<'Feed'>) {
  useDisableBack();
  useValidateWatchedSessions();
  useOpenLinkedPost(navigation, route.params?.deeplinkInput);
  const { user, initializing } = useAuthContext();
  const tab = useSelectedTab();
  const search = useUserSearch();
  const focus = useFieldFocus();
  const headerOpacity = useSharedValue(1);
  const isWatching = useAppSelector(getWatchedSessions).length > 0;
  // The bar is 48 higher while at least one session is watched. The lists must leave that much
  // more room at their top, or the bar would cover their first entries.
  const extraHeaderHeight = isWatching ? WATCHING_HEIGHT : 0;
  const stories = useStories();
  // An empty field counts as a search once it has focus, and typed text keeps the results open
  // after the focus is gone.
  const isSearching = search.query !== '' || focus.isFocused;
  // During a search this is false for both tabs, so both feeds count as covered, though the chosen
  // tab stays as it was.
  const isShown = (one: typeof tab) => !isSearching && tab === one;

  // While the sign-in state is still being found out there is no user either, hence the loading
  // state in place of the invitation to log in. Hooks have to stay above this return.
  if (tab === 'feed' && !user) {
    return (
      <Frame>
        <FeedTabs />
        {initializing ? <LoadingState /> : <FeedLoginState />}
      </Frame>
    );
  }
  const list = { headerOpacity, extraHeaderHeight, stories: user ? stories : undefined };
  return (
    <Frame>
      <View style={styles.fill}>
        <Pane isShown={isShown('explore')}>
          <PublicFeed isCovered={!isShown('explore')} {...list} />
        </Pane>
        <Pane isShown={isShown('feed')}>
          <FollowingFeed isCovered={!isShown('feed')} {...list} />
        </Pane>
        {isSearching && (
          <Pane isShown>
            <View ref={focus.belongingsRef} style={styles.results} onBlur={focus.onBlur}>
              <UserSearchList
                enableFeaturedAccounts
                search={search}
                ListHeaderComponent={
                  <View style={{ height: TABS_HEIGHT + SEARCH_HEIGHT + extraHeaderHeight + 6 }} />
                }
              />
            </View>
          </Pane>
        )}
        <TopBar search={search} focus={focus} opacity={headerOpacity} />
      </View>
    </Frame>
  );
}

const Frame = ({ children }: { children: ReactNode }) => (
  <>
    <StatusBarPusher />
    <PlainScreenContainer testID="FeedScreen">{children}</PlainScreenContainer>
  </>
);

/** Begins when it is first shown, and keeps its place while another one lies over it. */
function Pane({ isShown, children }: { isShown: boolean; children: ReactElement }) {
  // The hidden layers get zIndex 0 and the shown one 1, below the bar's 2. The search layer is
  // only rendered during a search, so unlike the feeds it starts afresh each time.
  const { background: backgroundColor } = useTheme().settings;
  const [wasShown, setWasShown] = useState(isShown);
  // Setting state while rendering makes React render again at once, so no empty layer is drawn.
  // The check of `wasShown` keeps this from looping.
  if (isShown && !wasShown) setWasShown(true);
  if (!wasShown) return null;
  return (
    <Layer
      isCovered={!isShown}
      style={[StyleSheet.absoluteFill, { backgroundColor, zIndex: isShown ? 1 : 0 }]}
    >
      {children}
    </Layer>
  );
}

interface FeedProps {
  headerOpacity: SharedValue<number>;
  extraHeaderHeight: number;
  /** By the other feed, or by a search. */
  isCovered: boolean;
  /** For whoever is signed in. */
  stories?: Stories;
}

function PublicFeed({ stories, ...props }: FeedProps) {
  const hasSeenExplainer = useAppSelector(getHasSeenFeedOnboarding);
  // Signed out, the first entry is undefined; once the explainer was read, the second is false.
  // Both are filtered out below, so that the list gets real elements only.
  const above = [
    stories && <StoryList key="stories" enableEmptyState showSuggested stories={stories} />,
    !hasSeenExplainer && <FeedOnboardingState key="welcome" />,
  ];
  return (
    <FeedItemList
      mode="feed"
      feed={usePublicFeed()}
      above={above.filter((element) => !!element)}
      onRefresh={stories?.refetch}
      amid={suggestedAccounts}
      {...props}
    />
  );
}
/**
 * Made once, so the lists get the identical element at every render.
 */
const suggestedAccounts = <FeaturedAccounts />;

/** Whoever follows nobody yet is shown whom to follow. */
function FollowingFeed(props: FeedProps) {
  const { data, refetch } = useProfile('cache-and-network');
  // False as long as the profile is unknown, because undefined is not 0. The normal feed is then
  // shown, not the suggestions.
  const followsNobody = data?.profile.followingCount === 0;
  // Somebody may have been followed from a search or a profile.
  const askAgain = () => {
    // Once the count has risen above 0, the answer swaps the suggestions for the feed. If the
    // request fails they simply stay.
    if (followsNobody) refetch().catch((error) => log.warn('The profile could not be read again', error));
  };
  useReturnFromBackgroundOrFocus(askAgain);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the return to it counts.
  useEffect(() => {
    // A feed stays mounted under the other layers, so changing tabs or ending a search is no
    // return to the screen. This effect catches those cases.
    if (!props.isCovered) askAgain();
  }, [props.isCovered]);
  return followsNobody ? (
    <FeaturedAccounts mode="onboarding" extraHeaderHeight={props.extraHeaderHeight} onDone={askAgain} />
  ) : (
    <FollowedPlayers {...props} />
  );
}

/**
 * Calls `useFeed` here and not in the parent, so the feed isn't asked for while suggestions take
 * its place.
 */
const FollowedPlayers = ({ stories, ...props }: FeedProps) => (
  <FeedItemList
    mode="feed"
    feed={useFeed()}
    above={stories && [<StoryList key="stories" enableEmptyState stories={stories} />]}
    amid={suggestedAccounts}
    onRefresh={stories?.refetch}
    {...props}
  />
);

/** The tab that was chosen last. Nobody finds themselves signed out before an empty page. */
function useSelectedTab() {
  const dispatch = useAppDispatch();
  const tab = useAppSelector(getSelectedSocialTab);
  const { user, initializing } = useAuthContext();
  // Without the second condition, a signed-in player would be moved to the public tab at each
  // start, before their account is known.
  const isSignedOut = !user && !initializing;
  // biome-ignore lint/correctness/useExhaustiveDependencies: who then chooses the other tab keeps it.
  useEffect(() => {
    if (isSignedOut && tab === 'feed') dispatch(setSocialScreenTab('explore'));
  }, [isSignedOut]);
  return tab;
}

/** Links carry what to show as JSON text. */
function useOpenLinkedPost(navigation: ScreenProps<'Feed'>['navigation'], input: string | undefined) {
  useEffect(() => {
    if (!input) return;
    // Clearing the param lets the same link work a second time: otherwise the input would not
    // change and this effect would not run. The run that the clearing causes ends at the check
    // above.
    navigation.setParams({ deeplinkInput: undefined });
    const postId = readPostId(input);
    if (postId) navigation.navigate('CommentsScreen', { postId, showPost: true });
  }, [navigation, input]);
}

/**
 * '{"postId":"a1"}' gives a1. A number as the id, or the text 'null', gives undefined, and text
 * that is no JSON is logged and gives undefined too, so a bad link just opens the feed.
 */
function readPostId(input: string): string | undefined {
  try {
    const postId = JSON.parse(input)?.postId;
    return typeof postId === 'string' ? postId : undefined;
  } catch (error) {
    log.warn('A link to the feed could not be read', error);
    return undefined;
  }
}

const styles = StyleSheet.create({ fill: { flex: 1 }, results: { flex: 1, paddingHorizontal: 12 } });
