import type { Subject } from '../pictures/subjects';

/** One record of the content server, as an editor would write it. */
export interface ContentRecord {
  id: string;
  name: string;
  type: string;
  /** "main" for the whole fleet, or a ship code in lower case. */
  root: string;
  path: string;
  order?: number;
  /** Hides the record from the other fleets, although its root is "main". */
  isFleetsOwn?: boolean;
  data: Record<string, unknown>;
}

type Options = Partial<Pick<ContentRecord, 'name' | 'root' | 'order'>>;

export const record = (
  type: string,
  id: string,
  data: Record<string, unknown>,
  { root = 'main', name = id, order }: Options = {},
): ContentRecord => ({ id, name, type, root, path: `content/${root}/${type}/${id}`, order, data });

/** Creates a reference from one record's data to another record. */
export const linkTo = (target: ContentRecord) => ({ pathRef: target.path });

const fileName = (title: string, extension: string) =>
  `${title
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/-$/, '')}.${extension}`;

/** Names a picture; the simulator draws it when it is asked for. Each title gives another variation of the subject. */
export const picture = (subject: Subject, title: string) => ({ ref: `${subject}_${fileName(title, 'svg')}` });

/** Names a document; the simulator writes it when it is asked for. */
export const paper = (title: string) => ({ ref: fileName(title, 'pdf') });

const valuesOf = (data: unknown, key: string): string[] => {
  if (typeof data !== 'object' || data === null) return [];
  return Object.entries(data).flatMap(([name, value]) =>
    name === key && typeof value === 'string' ? [value] : valuesOf(value, key),
  );
};

export const titleOf = (file: string): string => {
  const words = file.replace(/^\w+_|\.\w+$/g, '').replaceAll('-', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** The record as the content search sends it, with its files and, on request, the records that it references. */
export const hydrate = (
  { order, isFleetsOwn: _, ...source }: ContentRecord,
  all: readonly ContentRecord[],
  withReferences: boolean,
): object => ({
  ...source,
  order,
  files: Object.fromEntries(
    valuesOf(source.data, 'ref').map(file => [
      file,
      { path: `content/${source.root}/files/${file}`, name: titleOf(file) },
    ]),
  ),
  references: withReferences
    ? Object.fromEntries(
        valuesOf(source.data, 'pathRef').flatMap(path => {
          const target = all.find(candidate => candidate.path === path);
          return target ? [[path, hydrate(target, all, true)]] : [];
        }),
      )
    : {},
});
