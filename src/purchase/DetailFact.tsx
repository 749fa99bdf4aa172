import type { ReactElement, ReactNode } from 'react';
import { formatMessage } from '~/messages/format';
import type { Message } from '~/messages/types';
import { DetailGridItem } from '~/widgets/info/DetailGridItem';

interface DetailFactProps {
  icon: ReactElement;
  title: Message;
  /** A second line, such as the child's price. */
  more?: ReactNode;
  children: ReactNode;
}

/** A price, a duration or a time on the overview tab of a detail screen. */
export const DetailFact = ({ icon, title, more, children }: DetailFactProps) => (
  <DetailGridItem>
    <DetailGridItem.Icon IconComponent={icon} />
    <DetailGridItem.Title>{formatMessage(title)}</DetailGridItem.Title>
    <DetailGridItem.Subtitle>{children}</DetailGridItem.Subtitle>
    {more && <DetailGridItem.Content>{more}</DetailGridItem.Content>}
  </DetailGridItem>
);
