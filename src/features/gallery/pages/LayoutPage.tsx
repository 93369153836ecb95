/*
 * Shows how the flex containers align their content and share out width, with a tinted box behind
 * each so that its edges can be seen. It keeps no state; the theme is read just for the box
 * colour. The titles state the expected proportions, so they have to change together with the
 * containers.
 */
import { View } from 'react-native';
import { Center, Column, Left, Right, Row } from '@/ui/layout';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { Specimen } from '../Specimen';

export function LayoutPage() {
  const { general } = useTheme();
  // Shared by the rows and columns on show. It sets no width, height or flex, because those would
  // override the very sizes that are being demonstrated.
  const box = { backgroundColor: general.cardBackground, borderRadius: 8, padding: 8 };
  return (
    <>
      <Specimen title="Row: middle, left, right">
        <Row style={box}>
          <Text>middle</Text>
        </Row>
        <Row leftAlign style={box}>
          <Text>left</Text>
        </Row>
        <Row rightAlign style={box}>
          <Text>right</Text>
        </Row>
      </Specimen>
      <Specimen title="Left, Center and Right: 2 : 4 : 2">
        <Row style={{ gap: 4 }}>
          <Left style={box}>
            <Text>left</Text>
          </Left>
          <Center style={box}>
            <Text>center</Text>
          </Center>
          <Right style={box}>
            <Text>right</Text>
          </Right>
        </Row>
      </Specimen>
      <Specimen title="Column: 1 : 3, and one without a share">
        <View style={{ flexDirection: 'row', height: 72, gap: 4 }}>
          <Column style={box}>
            <Text>1</Text>
          </Column>
          <Column flex={3} style={box}>
            <Text>3</Text>
          </Column>
          <Column noFlex style={box}>
            <Text>own</Text>
          </Column>
        </View>
      </Specimen>
    </>
  );
}
