import { intervalToDuration } from 'date-fns/intervalToDuration';
import { subMinutes } from 'date-fns/subMinutes';
import { StyleSheet } from 'react-native';
import { formatDistancePretty } from '@/domain/time';
import { t } from '@/i18n';
import { useFigures } from '@/state/figures';
import { BedIcon, IconBubble, type Picture, PlayIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { ItemContainer, Main } from './ItemContainer';

interface NightProps {
  /** When play went on. */
  end: Date;
  minutes?: number | null;
  /** Whose it was, where that is to be told. */
  subtitles?: readonly string[];
}

/** The time between two days of a tournament. */
export function Night({ end, minutes, subtitles = [] }: NightProps) {
  const { formatTimeForLocale } = useFigures();
  const rest = intervalToDuration({ start: subMinutes(end, minutes ?? 0), end });
  return (
    <>
      <Line
        Icon={PlayIcon}
        color="#16a085"
        title={t('SessionScreen.playResumed')}
        when={[`at ${formatTimeForLocale(end)}`, ...subtitles].join(' - ')}
      />
      <Line
        isFaint
        Icon={BedIcon}
        color="#1e293b"
        title={t('SessionScreen.rest')}
        when={[`for ${formatDistancePretty(rest)}`, ...subtitles].join(' - ')}
      />
    </>
  );
}

interface LineProps {
  Icon: Picture;
  color: string;
  title: string;
  when: string;
  isFaint?: boolean;
}

const Line = ({ Icon, color, title, when, isFaint }: LineProps) => (
  <ItemContainer style={isFaint && styles.faint}>
    <IconBubble Icon={Icon} color={color} style={styles.icon} />
    <Main>
      <Text>
        <Text medium>{title}</Text> <Text color="post.date">{when}</Text>
      </Text>
    </Main>
  </ItemContainer>
);

const styles = StyleSheet.create({ icon: { marginRight: 4 }, faint: { opacity: 0.35 } });
