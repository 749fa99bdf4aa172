/*
 * Turns the Cruise 101 entries into titled groups of collapsible panels. Each entry becomes a
 * group and each of its items a panel, whose body stacks the copy, an optional link and an
 * optional highlighted box. Most fields may be absent, and the small components here render
 * nothing for a missing part, so the panels need no checks of their own.
 */
import type { Cruise101Entry, Cruise101Item } from '~/state/types/home';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Accordion } from '~/widgets/collapsibles/Accordion';
import { Body2, Body2Bold, H3 } from '~/widgets/typography/Typography';
import { TextLinkButton } from '../TextLinkButton';
import { HtmlCopy } from './HtmlCopy';
import { CRUISE101_ICONS, OpenOutsideIcon } from './icons';

const Group = styled('section')({
  border: `1px solid ${theme.dividerColor}`,
  borderRadius: '4px',
  overflow: 'hidden',
});

const GroupTitle = styled(H3)({ padding: '0.75rem 1rem', background: theme.sectionBackground });

/**
 * A span, because the row also sits inside a button, where HTML allows no block elements such as a
 * div.
 */
const IconRow = styled('span')({
  display: 'flex',
  alignItems: 'center',
  gap: '0.75rem',
  textAlign: 'left',
  '& > svg': { flexShrink: 0 },
});

const Stack = styled('div')({
  display: 'grid',
  justifyItems: 'start',
  gap: '1rem',
  padding: '0 1rem 1.25rem',
});

const Highlight = styled(Stack)({
  width: '100%',
  padding: '1rem',
  background: theme.sectionBackground,
  borderRadius: '8px',
  color: theme.textLink,
});

/**
 * A name that the icon table does not know renders nothing, and the text then stands alone in its
 * row.
 */
const ItemIcon = ({ name = '' }: { name?: string }) => {
  const Icon = CRUISE101_ICONS[name];
  return Icon && <Icon width={24} height={24} />;
};

/**
 * The label decides whether the link appears. The trailing icon is on by default, and the
 * highlighted box turns it off.
 */
const ContentLink = ({ label, url, icon = true }: { label?: string; url?: string; icon?: boolean }) =>
  label && (
    <TextLinkButton link={url}>
      <IconRow>
        <Body2 component="span" color="inherit" fontWeight={600}>
          {label}
        </Body2>
        {icon && <OpenOutsideIcon width={16} height={16} />}
      </IconRow>
    </TextLinkButton>
  );

/**
 * Without a title the whole box is left out, even if its copy or link is filled in.
 */
const HighlightedSection = ({ section }: { section: Cruise101Item['highlightedSection'] }) =>
  section?.highlightedTitle && (
    <Highlight>
      <Body2Bold component="h3" color="link">
        <IconRow>
          <ItemIcon name={section.highlightedIcon} />
          {section.highlightedTitle}
        </IconRow>
      </Body2Bold>
      <HtmlCopy content={section.highlightedCopy} />
      <ContentLink label={section.linkLabel} url={section.linkDestination} icon={false} />
    </Highlight>
  );

const ItemPanel = ({ id, item }: { id: string; item: Cruise101Item }) => (
  <Accordion
    id={id}
    dense
    square
    elevation={0}
    summary={
      <IconRow>
        <ItemIcon name={item.icon} />
        <Body2 component="span" color="inherit">
          {item.title}
        </Body2>
      </IconRow>
    }
    details={
      <Stack>
        <HtmlCopy content={item.copy} />
        <ContentLink label={item.linkLabel} url={item.linkDestination} />
        <HighlightedSection section={item.highlightedSection} />
      </Stack>
    }
  />
);

/**
 * Panel ids come from positions, so the third item of the second group gets "cruise101-1-2" and
 * equal titles in different groups do not clash. Within a group the title is the React key and
 * must be unique. An entry without items shows its title alone.
 */
export const Cruise101Accordion = ({ sections }: { sections: readonly Cruise101Entry[] }) =>
  sections.map(({ id, data: { title, items } }, group) => (
    <Group key={id}>
      <GroupTitle component="h2" margin="0">
        {title}
      </GroupTitle>
      {items?.map((item, index) => (
        <ItemPanel key={item.title} id={`cruise101-${group}-${index}`} item={item} />
      ))}
    </Group>
  ));
