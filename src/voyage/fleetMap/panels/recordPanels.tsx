/** The panels for an expedition's content records: log entries, ports, bulletins and species. */

import type { ReactNode } from 'react';
import { asText } from '~/core/helpers/contentRecords';
import type { MapRecord } from '~/state/types/fleet';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { LazyPicture } from '~/widgets/media/LazyPicture';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { Body2, H1 } from '~/widgets/typography/Typography';
import { Coordinates, MapInfoPanel, Ornament, PanelColumn, PanelPicture } from './MapInfoPanel';

interface PanelProps {
  record: MapRecord;
  /** The addresses of the record's files. */
  pictures?: readonly string[];
}

/**
 * Gives an empty string when the record has no `data` or no such text, so callers can join and
 * strip the result without a check.
 */
const textOf = ({ data }: MapRecord, field: string) => asText(data?.[field]) ?? '';

/** The editors' tool leaves this mark at the start of a text. */
const withoutReturnMark = (html: string) => html.replace('↵', '');

/**
 * The side padding lines the first picture up with the panel below: a card of 85vw leaves 15vw,
 * which is 7.5vw on either side. On wide screens the card stops at 640px and the two edges part.
 */
const PictureStrip = styled('div')({
  display: 'flex',
  gap: '0.5rem',
  overflowX: 'auto',
  padding: '0 7.5vw 1rem',
  background: theme.white,
});

/**
 * Without `flexShrink: 0` the pictures would be squeezed into the row instead of overflowing it,
 * and the strip would not scroll. At the full 150px height a preview is 225px wide.
 */
const Preview = styled(LazyPicture)({
  flexShrink: 0,
  height: 'min(150px, 30vh)',
  aspectRatio: '3 / 2',
  borderRadius: '8px',
});

/**
 * Takes the picture's place, so that the panel does not start right at the top edge.
 */
const NoPicture = styled('div')({ height: '60px' });

interface RecordDetailsProps extends PanelProps {
  /**
   * Markup from the record. It has to be rendered through `SanitizedHtml`, as `RecordDetails`
   * does, and not put into the page directly.
   */
  html: string;
  /**
   * Left undefined, it falls back to the default of `MapInfoPanel`, 85vw.
   */
  width?: string;
  /** Stands between the name and the coordinates. */
  children?: ReactNode;
}

/**
 * The body that the four record panels share. A record whose `lat` is undefined shows no
 * coordinates at all, instead of labels with blanks after them.
 */
const RecordDetails = ({ record, html, width, children }: RecordDetailsProps) => (
  <MapInfoPanel width={width}>
    <H1 margin="0">{record.name}</H1>
    {children}
    <Ornament />
    {record.lat !== undefined && <Coordinates lat={record.lat} long={record.long} />}
    <Body2 component={SanitizedHtml} html={html} align="justify" />
  </MapInfoPanel>
);

const FirstPicture = ({ record, pictures }: PanelProps) => {
  // Undefined for a missing list as well as for an empty one. Both lead to the spacer.
  const src = pictures?.[0];
  return src ? <PanelPicture src={src} alt={record.name} $panelTop="30vh" /> : <NoPicture />;
};

export const VoyageEntryPanel = ({ record, pictures = [] }: PanelProps) => {
  // An empty author stays an empty string through the `&&` below, so nothing is added to the text.
  // Otherwise the content `↵<p>A</p>` with the author `N` becomes `<p>A</p>`, a line break and `
  // N`.
  const author = textOf(record, 'author');
  return (
    <PanelColumn>
      {pictures.length > 0 && (
        <PictureStrip tabIndex={0}>
          {pictures.map(src => (
            <Preview key={src} src={src} alt="preview" />
          ))}
        </PictureStrip>
      )}
      <RecordDetails
        record={record}
        html={withoutReturnMark(textOf(record, 'content')) + (author && `\n ${author}`)}
      />
    </PanelColumn>
  );
};

export const MapPortPanel = ({ record, pictures }: PanelProps) => (
  <PanelColumn>
    <FirstPicture record={record} pictures={pictures} />
    <RecordDetails record={record} html={withoutReturnMark(textOf(record, 'content'))} />
  </PanelColumn>
);

/**
 * Shows no picture even if it is given some, and uses the space for a wider panel.
 */
export const BulletinPanel = ({ record }: PanelProps) => (
  <PanelColumn>
    <RecordDetails record={record} html={textOf(record, 'content')} width="93vw" />
  </PanelColumn>
);

/**
 * The scientific name and the status go in as children, which places them between the name and the
 * ornament.
 */
export const SpeciesPanel = ({ record, pictures }: PanelProps) => (
  <PanelColumn>
    <FirstPicture record={record} pictures={pictures} />
    <RecordDetails record={record} html={textOf(record, 'description')}>
      <Body2 italic>{textOf(record, 'scientific')}</Body2>
      <Body2>{textOf(record, 'status')}</Body2>
    </RecordDetails>
  </PanelColumn>
);
