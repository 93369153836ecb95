import { afterTransition, useOpenAppLink } from '@/navigation';
import type { NotificationCard } from '@/state/types';
import { Button, Touchable } from '@/ui/buttons';
import { Text } from '@/ui/text';
import { NotificationFrame } from './NotificationFrame';

/** By name, because an asset's number may be another picture's after an update. */
const pictures: Partial<Record<string, number>> = {
  chips: require('../../../../assets/pictures/chips.svg'),
  flame: require('../../../../assets/pictures/flame.svg'),
};

interface RegularCardProps {
  item: Extract<NotificationCard, { type: 'regular' }>;
  onClose: () => void;
}

export function RegularCard({ item, onClose }: RegularCardProps) {
  const openAppLink = useOpenAppLink();
  const { buttonText, deepLink, disableSkip } = item;

  const follow = (link: string) => {
    openAppLink(link);
    if (!disableSkip) afterTransition(onClose);
  };
  return (
    <NotificationFrame
      title={item.title}
      text={item.description}
      picture={item.imageSource === undefined ? undefined : pictures[item.imageSource]}
      onClose={disableSkip ? undefined : onClose}
    >
      {buttonText && deepLink && !item.asLink && (
        <Button small noFullWidth text={buttonText} onPress={() => follow(deepLink)} />
      )}
      {buttonText && deepLink && item.asLink && (
        <Touchable accessibilityRole="link" hitSlop={8} onPress={() => follow(deepLink)}>
          <Text medium color="purpleText">
            {buttonText}
          </Text>
        </Touchable>
      )}
    </NotificationFrame>
  );
}
