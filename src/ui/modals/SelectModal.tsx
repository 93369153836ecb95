import { useEffect, useState } from 'react';
import { t } from '@/i18n';
import { BottomSheet } from './BottomSheet';
import { ConfirmModal } from './ConfirmModal';
import { CreateNewValueModal } from './CreateNewValueModal';
import { ModalKit } from './ModalKit';
import { useDelayedState } from './useDelayedState';

interface SelectModalProps {
  visible: boolean;
  values?: readonly string[];
  /** Texts to leave out. */
  ignore?: readonly string[];
  sorted?: boolean;
  title?: string;
  description?: string;
  onSelect?: (text: string) => void;
  onClose?: () => void;
  /** A long press offers to delete a value. */
  canRemove?: boolean;
  onRemove?: (text: string) => void;
  canCreate?: boolean;
  onCreate?: (text: string) => void;
  validator?: (text: string) => boolean;
}

/** Until one modal has gone and the next may come. */
const swap = 500;

/** A list of texts that the screen itself shows and hides. */
export function SelectModal({ visible, values = [], ignore = [], ...props }: SelectModalProps) {
  const { sorted, onSelect, onClose, canRemove, onRemove, canCreate, onCreate } = props;
  const [isListHidden, setListHidden] = useDelayedState(false);
  const [isCreating, setCreating] = useDelayedState(false);
  const [isDeleting, setDeleting] = useDelayedState(false);
  const [toDelete, setToDelete] = useState('');
  useEffect(() => {
    if (visible) return;
    setListHidden(false);
    setCreating(false);
    setDeleting(false);
  }, [visible, setListHidden, setCreating, setDeleting]);

  const select = (text: string) => {
    onSelect?.(text);
    onClose?.();
  };
  const askToDelete = (text: string) => {
    setToDelete(text);
    setListHidden(true);
    setDeleting(true, swap);
  };
  const endDeleting = () => {
    setDeleting(false);
    setListHidden(false, swap);
  };
  const openCreate = () => {
    setListHidden(true);
    setCreating(true, swap);
  };
  const endCreating = () => {
    setCreating(false);
    setListHidden(false, swap);
  };
  const create = (text: string) => {
    onCreate?.(text);
    endCreating();
    select(text);
  };

  const left = values.filter((value) => !ignore.includes(value));
  const shown = sorted ? left.sort() : left;
  return (
    <>
      <BottomSheet visible={visible && !isListHidden} onClose={onClose}>
        <ModalKit.Container>
          {props.title && (
            <ModalKit.Borders>
              <ModalKit.Title>{props.title}</ModalKit.Title>
              <ModalKit.Description>
                {props.description ?? 'Please choose a value from the list.'}
              </ModalKit.Description>
            </ModalKit.Borders>
          )}
          <ModalKit.Content scrollEnabled={shown.length > 0}>
            {shown.map((text) => (
              <ModalKit.Option
                key={text}
                text={text}
                onPress={() => select(text)}
                onLongPress={canRemove ? () => askToDelete(text) : undefined}
              />
            ))}
            {canCreate && <ModalKit.Option special text="Create new value" onPress={openCreate} />}
          </ModalKit.Content>
          <ModalKit.Footer>
            <ModalKit.Button text={t('Common.cancel')} onPress={onClose} />
          </ModalKit.Footer>
        </ModalKit.Container>
      </BottomSheet>
      <CreateNewValueModal
        visible={visible && isCreating}
        onOK={create}
        onCancel={endCreating}
        validator={props.validator}
      />
      <ConfirmModal
        visible={visible && isDeleting}
        title={`Delete ${toDelete}`}
        text={`Are you sure you want to delete ${toDelete}?`}
        okText="DELETE"
        onOK={() => {
          onRemove?.(toDelete);
          endDeleting();
        }}
        onCancel={endDeleting}
      />
    </>
  );
}

const sortingMethods = ['Date asc', 'Date desc', 'Profit asc', 'Profit desc'];

export function SelectSortingMethodModal(props: Pick<SelectModalProps, 'visible' | 'onClose' | 'onSelect'>) {
  return <SelectModal {...props} title="Which sorting method?" values={sortingMethods} sorted />;
}
