import { t } from '@/i18n';
import { BottomSheet } from './BottomSheet';
import { ModalKit } from './ModalKit';

interface ConfirmModalProps {
  visible: boolean;
  title?: string;
  text?: string;
  okText?: string;
  onOK?: () => void;
  /** Without the cancel button; the backdrop and the back action still cancel. */
  noCancel?: boolean;
  onCancel?: () => void;
}

/** A question that the screen itself shows and hides. `useConfirm` asks one without that. */
export function ConfirmModal({ visible, title, text, okText, onOK, noCancel, onCancel }: ConfirmModalProps) {
  return (
    <BottomSheet visible={visible} onClose={onCancel}>
      <ModalKit.Container>
        <ModalKit.Borders no>
          <ModalKit.Title>{title}</ModalKit.Title>
          <ModalKit.Description>{text}</ModalKit.Description>
        </ModalKit.Borders>
        <ModalKit.Option special text={okText} onPress={onOK} />
        {!noCancel && (
          <ModalKit.Footer>
            <ModalKit.Button text={t('Common.cancel')} onPress={onCancel} />
          </ModalKit.Footer>
        )}
      </ModalKit.Container>
    </BottomSheet>
  );
}
