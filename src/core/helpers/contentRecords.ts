/** Converts the content server's records into the records that screens read. */
import type {
  ContentFile,
  ContentLayout,
  ContentRecord,
  FileRef,
  LayoutSection,
  LinkItem,
} from '~/state/types/content';
import { isRecord, recordsOf } from './records';

type Files = Readonly<Record<string, ContentFile>> | undefined;

/** An object in place of a string would break the screen that renders it. */
export const asText = (field: unknown) => (typeof field === 'string' ? field : undefined);

/** Returns the path of the file that a field references, or undefined. */
export const resolveFile = (files: Files, file: FileRef | undefined): string | undefined =>
  file?.ref && files && Object.hasOwn(files, file.ref) ? asText(files[file.ref]?.path) : undefined;

export interface LayoutItemData {
  id?: string;
  image?: FileRef;
  label?: string;
  link?: string;
  status?: string;
}

interface SectionData {
  name?: string;
  size?: string;
  category?: readonly string[];
  actionLabel?: string;
  actionLink?: string;
  sectionItems?: readonly LayoutItemData[];
}

export interface LayoutData {
  active?: boolean;
  header?: { image?: FileRef; text?: string };
  sectionContent?: readonly SectionData[];
}

/** Converts a layout record. `extraOf` adds the item fields that only one kind of layout has. */
export const toLayout = (
  { name, data, files }: ContentRecord<LayoutData>,
  extraOf: (item: LayoutItemData) => Partial<LinkItem> = () => ({}),
  extraOfSection: (section: SectionData) => Partial<LayoutSection> = () => ({}),
): ContentLayout => ({
  name,
  header: { image: { src: resolveFile(files, data.header?.image) }, text: asText(data.header?.text) },
  content: entriesOf(data.sectionContent).map(section => ({
    name: asText(section.name),
    size: section.size,
    action: { label: asText(section.actionLabel), link: asText(section.actionLink) },
    items: entriesOf(section.sectionItems).map(item => ({
      image: { src: resolveFile(files, item.image) },
      label: asText(item.label),
      link: asText(item.link),
      ...extraOf(item),
    })),
    ...extraOfSection(section),
  })),
});

/** Of several layouts for one screen, the last active one counts. */
export const lastActiveLayout = (
  records: readonly ContentRecord[],
  extraOf?: (item: LayoutItemData) => Partial<LinkItem>,
): ContentLayout => {
  const active = (records as readonly ContentRecord<LayoutData>[]).findLast(({ data }) => data.active);
  return active ? toLayout(active, extraOf) : {};
};

export interface SearchReply {
  results: readonly ContentRecord[];
}

/** The records of a content search, each with its `data`. A reply without a list is a failed request. */
export const resultsOf = ({ results }: SearchReply): readonly ContentRecord[] =>
  recordsOf(results).map(record => (isRecord(record.data) ? record : { ...record, data: {} }));

/** Returns a list without its broken entries. A value that is not an array counts as an empty list. */
export const entriesOf = <Entry extends object>(list: readonly Entry[] | undefined): readonly Entry[] =>
  Array.isArray(list) ? recordsOf(list) : [];
