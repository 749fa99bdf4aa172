/*
 * Draws a list of orders, each as an article with its picture, heading, date, status and items.
 * OrderList hands each entry to OrderRow, which passes the order's items on to ItemLines; nothing
 * here keeps state or loads data. The isCurrent flag travels down from the caller and decides the
 * heading level, the order number and the progress bar, so the caller must already have separated
 * current orders from past ones.
 */
import { getAnchorImageUrl } from '~/core/helpers/contentUrls';
import { parseIsoUtc } from '~/core/helpers/dates';
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { labels } from '~/messages/labels';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Divider } from '~/widgets/layout/Divider';
import { List } from '~/widgets/lists/List';
import { LazyPicture } from '~/widgets/media/LazyPicture';
import { Stack } from '~/widgets/page/pageParts';
import { Body2, Body3, H4 } from '~/widgets/typography/Typography';
import { type OrderEntry, orderNumber } from './orderEntries';

const Row = styled('article')({ display: 'flex', gap: '1rem' });

/**
 * The picture may not shrink, so a long text beside it has to wrap and the square keeps its 80
 * pixels.
 */
const Picture = styled(LazyPicture)({ flex: 'none', width: '80px', height: '80px', borderRadius: '5px' });

const Details = styled(Stack)({ flexGrow: 1, alignContent: 'start', overflowWrap: 'anywhere' });

const Status = styled('span')({ color: theme.textLink });

/** Two white marks divide the bar into three steps. */
const ProgressBar = styled('div')<{ $progress: number }>(({ $progress }) => ({
  position: 'relative',
  height: '3px',
  margin: '0.375rem 0',
  background: `linear-gradient(to right, currentColor ${$progress}%, transparent ${$progress}%)`,
  backgroundColor: theme.lightGray,
  color: theme.textLink,
  '&::before, &::after': {
    content: '""',
    position: 'absolute',
    width: '10px',
    height: '3px',
    background: theme.white,
  },
  '&::before': { left: 'calc(100% / 3 - 5px)' },
  '&::after': { left: 'calc(200% / 3 - 5px)' },
}));

/**
 * Leaves out whatever an item lacks, along with its separator: quantity 2, name Tea and the
 * add-ons Lemon and Milk give "2 - Tea : Lemon, Milk", while a quantity that is zero, empty or
 * absent leaves just the name and its add-ons.
 */
const ItemLines = ({
  item: { quantity, name, addOns = [], notes },
}: {
  item: OrderEntry['items'][number];
}) => (
  <>
    <Body2 margin="0">
      {quantity ? `${quantity} - ` : ''}
      {name}
      {addOns.length > 0 && ` : ${addOns.map(({ itemAddOnName }) => itemAddOnName).join(', ')}`}
    </Body2>
    {notes && (
      <Body3 italic margin="0 0 0 1.5rem">
        {notes}
      </Body3>
    )}
  </>
);

const OrderRow = ({ order, isCurrent }: { order: OrderEntry; isCurrent: boolean }) => {
  const { id, deptName, image, created = '', statusDesc = '', statusInfo, items } = order;
  // A date that cannot be read makes the day invalid; the checks below then drop both the date and
  // the dash, and the status stands alone.
  const day = parseIsoUtc(created);
  // A current order with the id 12345 ends its heading in " - #345". The same text labels the
  // article and its progress bar.
  const heading = titleCase(deptName) + (isCurrent ? ` - ${orderNumber(id)}` : '');
  return (
    <Row aria-label={heading}>
      {image.src && <Picture src={getAnchorImageUrl(image)} alt={formatMessage(labels.venuePicture)} />}
      <Details $gap="0.25rem">
        <H4 component={isCurrent ? 'h2' : 'h3'} textTransform="none" margin="0">
          {heading}
        </H4>
        <Body3 margin="0">
          {day.isValid && day.toFormat('MMMM d, yyyy')}
          {day.isValid && statusDesc && ' - '}
          <Status>{titleCase(statusDesc)}</Status>
        </Body3>
        {isCurrent && (
          <>
            <ProgressBar
              role="progressbar"
              aria-label={heading}
              aria-valuenow={statusInfo.progress}
              $progress={statusInfo.progress}
            />
            <Body3 color="secondary" margin="0 0 0.25rem">
              {statusInfo.text}
            </Body3>
          </>
        )}
        <List data={items} renderItem={item => <ItemLines item={item} />} />
      </Details>
    </Row>
  );
};

/** Current orders show their number and their progress; past ones do not. */
export const OrderList = ({
  orderData,
  isCurrent = false,
}: {
  /**
   * Rows are keyed by deptId and id together, so an id has to be unique only within its
   * department. Stateroom requests carry no deptId and share the prefix "undefined".
   */
  orderData: readonly OrderEntry[];
  isCurrent?: boolean;
}) => (
  <List
    data={orderData}
    keyExtractor={({ deptId, id }) => `${deptId} ${id}`}
    renderItem={order => (
      <>
        <OrderRow order={order} isCurrent={isCurrent} />
        <Divider />
      </>
    )}
  />
);
