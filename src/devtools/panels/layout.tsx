import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { BorderedTable } from '~/widgets/table/BorderedTable';
import { Body2Bold, H5 } from '~/widgets/typography/Typography';

export const Heading = ({ children }: { children: ReactNode }) => <H5 component="h3">{children}</H5>;

export const SubHeading = ({ children }: { children: ReactNode }) => (
  <Body2Bold component="h4">{children}</Body2Bold>
);

export const WrappingRow = styled('div')({ display: 'flex', flexWrap: 'wrap', gap: '0.5rem' });

/** The box does not grow with its content, which would widen the page. */
export const HorizontalScrollBox = styled('div')({
  contain: 'inline-size',
  overflowX: 'auto',
  overflowWrap: 'normal',
});

/** The table scrolls sideways anyway, so a long text gets a wide column and not one word a line. */
const WideTable = styled(BorderedTable)({
  width: 'max-content',
  '& td': { maxWidth: '14rem', overflowWrap: 'anywhere' },
});

interface TableProps {
  title: string;
  /** A line break in a column's name is kept. */
  columns: readonly string[];
  /** Header cells that follow the names. */
  buttons?: ReactNode;
  children: ReactNode;
}

export const TitledTable = ({ title, columns, buttons, children }: TableProps) => (
  <>
    <Heading>{title}</Heading>
    <HorizontalScrollBox tabIndex={0}>
      <WideTable aria-label={title}>
        <thead>
          <tr>
            {columns.map(name => (
              <th key={name} style={{ whiteSpace: 'pre' }}>
                {name}
              </th>
            ))}
            {buttons}
          </tr>
        </thead>
        <tbody>{children}</tbody>
      </WideTable>
    </HorizontalScrollBox>
  </>
);
