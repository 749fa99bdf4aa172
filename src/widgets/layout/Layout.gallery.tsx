import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { Body2 } from '../typography/Typography';
import { AccentImageLayout } from './AccentImageLayout';
import { AccessibleLink } from './AccessibleLink';
import { BulletList } from './BulletList';
import { CardGrid } from './CardGrid';
import { CompactFormGrid } from './CompactFormGrid';
import { ContentPanel } from './ContentPanel';
import { FileLink } from './FileLink';
import { FormGrid } from './FormGrid';
import { Grid } from './Grid';
import { HeaderBar } from './HeaderBar';
import { List } from './List';
import { NarrowWideGrid } from './NarrowWideGrid';
import { NumberedStepList } from './NumberedStepList';
import { PlainList } from './PlainList';
import { ResponsiveRow } from './ResponsiveRow';
import { ShowAtBreakpoint } from './ShowAtBreakpoint';
import { SplitGrid } from './SplitGrid';
import { TileGrid } from './TileGrid';

const Cell = styled('div')({ background: theme.insetBorderColor, padding: '0.5rem' });

const cells = ['One', 'Two', 'Three', 'Four'].map(name => <Cell key={name}>{name}</Cell>);

const grids = {
  Grid,
  FormGrid,
  CompactFormGrid,
  NarrowWideGrid,
  SplitGrid,
  CardGrid,
  TileGrid,
  ResponsiveRow,
};

export const Grids = () =>
  Object.entries(grids).map(([name, Layout]) => (
    <div key={name}>
      <Body2 margin="1rem 0 0.25rem">{name}</Body2>
      <Layout>{cells}</Layout>
    </div>
  ));

const steps = ['Open the settings of your phone', 'Choose the network of the ship', 'Come back to this page'];
const items = steps.map(step => <li key={step}>{step}</li>);

export const Lists = () => (
  <>
    <PlainList>{items}</PlainList>
    <BulletList>{items}</BulletList>
    <NumberedStepList>{items}</NumberedStepList>
    <List
      data={steps}
      renderItem={step => <Body2>{step}</Body2>}
      ItemSeparatorComponent={<hr />}
      keyExtractor={step => step}
    />
    <List data={[]} renderItem={() => null} ListEmptyComponent={<Body2>Nothing planned yet</Body2>} />
  </>
);

export const Bars = () => (
  <>
    <HeaderBar
      variant="header"
      left={<Icon IconComponent={<Icons.BackArrow />} width={26} height={20} square />}
      center="My itinerary"
      right={<Icon IconComponent={<Icons.Bell />} width={24} height={24} square />}
    />
    <HeaderBar chat center="Rosa Lindqvist" />
  </>
);

export const Links = () => (
  <>
    <AccessibleLink callback={() => undefined}>Runs a handler</AccessibleLink>
    <FileLink fileName="menus/dinner.pdf">Tonight's dinner menu</FileLink>
    <FileLink fileName="menus/dinner.pdf" icon={false}>
      Without an icon
    </FileLink>
  </>
);

export const ByScreenWidth = () => (
  <>
    <ShowAtBreakpoint breakpoint="TABLET">From the tablet on</ShowAtBreakpoint>
    <ShowAtBreakpoint breakpoint="TABLET" invert>
      On phones
    </ShowAtBreakpoint>
  </>
);

export const Panels = () => (
  <>
    <ContentPanel>
      <Cell>A panel of content</Cell>
    </ContentPanel>
    <AccentImageLayout accentImage="data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg'/>">
      <Cell>Content beside a picture</Cell>
    </AccentImageLayout>
  </>
);
