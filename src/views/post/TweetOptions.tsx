import { t } from '@/i18n';
import { Touchable } from '@/ui/buttons';
import { DotsThreeIcon } from '@/ui/icons';
import { useActionSheet } from '@/ui/modals';
import { useTheme } from '@/ui/theme';
import { type TweetMenuProps, useTweetMenu } from './useTweetMenu';

/** The menu of a post; none where it would be empty. */
export function TweetOptions(props: TweetMenuProps) {
  const theme = useTheme();
  const { showActionSheet } = useActionSheet();
  const options = useTweetMenu(props);
  if (options.length === 0) return null;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t('SessionScreen.options')}
      hitSlop={12}
      onPress={() =>
        showActionSheet({ title: 'Options', options: [...options, { text: 'Cancel', type: 'secondary' }] })
      }
    >
      <DotsThreeIcon size={20} weight="bold" color={theme.post.date} />
    </Touchable>
  );
}
