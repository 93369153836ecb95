import { type Picture, WarningCircleIcon } from '@/ui/icons';
import { ListState } from '@/views/user/listStates';

interface StateProps {
  Icon: Picture;
  title: string;
  description: string;
}

/** Stands for a list that has nothing to show. */
export const EmptyState = ({ Icon, title, description }: StateProps) => (
  <ListState Icon={Icon} title={title} text={description} />
);

/** Stands for a list that could not be loaded. */
export const ErrorState = (props: Omit<StateProps, 'Icon'> & Partial<StateProps>) => (
  <EmptyState Icon={WarningCircleIcon} {...props} />
);
