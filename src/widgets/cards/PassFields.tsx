/*
 * Renders a list of fields as a description list, with each label and value wrapped in a `div`
 * that forms one grid cell.
 */
import type { ReactNode } from 'react';
import { formatMessage, isMessage } from '~/messages/format';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { Body2, Body3 } from '../typography/Typography';

export interface PassField {
  label: Message | string | undefined;
  value: ReactNode;
  /** Takes both columns. */
  span?: boolean;
}

/**
 * The columns may shrink below their content and words may break anywhere, so a long code wraps
 * instead of widening its column. Line breaks within a value are kept.
 */
const Grid = styled('dl')({
  display: 'grid',
  gridTemplateColumns: 'repeat(2, minmax(0, 1fr))',
  alignContent: 'start',
  gap: '0.75rem 1rem',
  margin: 0,
  overflowWrap: 'anywhere',
  whiteSpace: 'pre-line',
});

/** The labelled values of a keycard or a ticket, in two columns. Entries that are false are skipped. */
export const PassFields = ({ fields }: { fields: readonly (PassField | false)[] }) => (
  <Grid>
    {fields
      .filter(field => field !== false)
      .map(({ label, value, span }) => {
        // The name is also the React key, so labels must differ within a list; a missing label
        // counts as an empty name.
        const name = isMessage(label) ? formatMessage(label) : (label ?? '');
        return (
          <div key={name} style={span ? { gridColumn: '1 / -1' } : undefined}>
            <Body3 component="dt" bold textTransform="capitalize">
              {name}
            </Body3>
            <Body2 component="dd">{value}</Body2>
          </div>
        );
      })}
  </Grid>
);
