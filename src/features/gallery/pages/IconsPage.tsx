/*
 * Shows the app's mark, the drawn icons, the spinners, the named icons and the opponents'
 * pictures. The last two grids are read from the kit's own tables, so a new entry there appears by
 * itself.
 */
import { StyleSheet, View } from 'react-native';
import { playerAvatarImages } from '@/ui/avatar/playerAvatarImages';
import {
  AddIcon,
  AppMark,
  BackArrowIcon,
  BackIcon,
  CashIcon,
  CloseIcon,
  EditIcon,
  Icon,
  Image,
  PNG_ICONS,
  Spinner,
  SwitchIcon,
  TourneyIcon,
} from '@/ui/icons';
import { Text } from '@/ui/text';
import { Specimen } from '../Specimen';

/**
 * Unlike those grids, this list is kept by hand: a new icon component must be added to be seen.
 * The names serve as keys.
 */
const pictures = { AddIcon, BackIcon, BackArrowIcon, CloseIcon, EditIcon, SwitchIcon, CashIcon, TourneyIcon };

/**
 * Drawn has a capital letter because JSX takes a lowercase name for a built-in element. The
 * captions keep to one line, so a long name is cut short and the cells stay equally high.
 */
export const IconsPage = () => (
  <>
    <Specimen title="AppMark at 64, 24, 16 and 10 points">
      <View style={styles.line}>
        {[64, 24, 16, 10].map((size) => (
          <AppMark key={size} size={size} />
        ))}
      </View>
    </Specimen>
    <Specimen title="Pictures of fixed size">
      <View style={styles.line}>
        {Object.entries(pictures).map(([name, Drawn]) => (
          <Drawn key={name} />
        ))}
      </View>
    </Specimen>
    <Specimen title="Spinner">
      <View style={styles.line}>
        <Spinner />
        <Spinner size="large" />
      </View>
    </Specimen>
    <Specimen title="Icon by name">
      <View style={styles.grid}>
        {Object.keys(PNG_ICONS).map((name) => (
          <View key={name} style={styles.cell}>
            <Icon name={name} size={28} />
            <Text tiny numberOfLines={1} color="general.textColorLight">
              {name}
            </Text>
          </View>
        ))}
      </View>
    </Specimen>
    <Specimen title="Opponents' pictures">
      <View style={styles.grid}>
        {Object.entries(playerAvatarImages).map(([key, source]) => (
          <Image key={key} source={source} style={styles.player} />
        ))}
      </View>
    </Specimen>
  </>
);

/**
 * A radius of 24 is half of 48 and makes the picture a circle; the two must change together.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: { width: 64, alignItems: 'center', gap: 4, paddingVertical: 6 },
  player: { width: 48, height: 48, borderRadius: 24 },
});
