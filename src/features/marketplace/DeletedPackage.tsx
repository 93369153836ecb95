/*
 * Fills the place of a package that can no longer be found.
 */
import { HandshakeIcon } from '@/ui/icons';
import { ListState } from '@/views/user';

export const DeletedPackage = () => (
  <ListState
    Icon={HandshakeIcon}
    title="This package does not exist any more."
    text="Its seller may have deleted it."
  />
);
