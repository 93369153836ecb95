import { StyleSheet } from 'react-native';
import { BottomSheet } from './BottomSheet';
import { ModalKit } from './ModalKit';

interface LoadingStateModalProps {
  visible: boolean;
  title: string;
  text: string;
}

/** Covers the screen during long work. Only its owner can hide it. */
export const LoadingStateModal = ({ visible, title, text }: LoadingStateModalProps) => (
  <BottomSheet visible={visible} inMiddle>
    <ModalKit.Container style={styles.card}>
      <ModalKit.Title>{title}</ModalKit.Title>
      <ModalKit.Description>{text}</ModalKit.Description>
    </ModalKit.Container>
  </BottomSheet>
);

const styles = StyleSheet.create({ card: { gap: 8, paddingBottom: 24, borderRadius: 16 } });
