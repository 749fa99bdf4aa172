const capitalise = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** Writes each word with a capital: "SHORE excursion" becomes "Shore Excursion". */
export const titleCase = (text: string) => text.split(' ').map(capitalise).join(' ');

/** The `aria-label` and `title` for an element without visible text. */
export const ariaTitleProps = (text: string) => ({ 'aria-label': titleCase(text), title: titleCase(text) });

interface PersonName {
  title?: string;
  firstName?: string;
  lastName?: string;
}

/** First and last name as the server wrote them. */
export const plainName = ({ firstName, lastName }: PersonName) => joinTexts(' ', firstName, lastName);

export const formatFullName = ({ title, firstName, lastName }: PersonName) =>
  titleCase([title && `${title.replace(/\.$/, '')}.`, firstName, lastName].filter(Boolean).join(' '));

/** The first words of a text, with "..." when there are more. */
export const truncateWords = (text: string, count: number) => {
  const words = text.split(' ');
  return count > 0 && words.length > count ? `${words.slice(0, count).join(' ')}...` : text;
};

/** A stable hash below 2^28, for picking a picture or a colour. */
export const hashString = (text: string) => {
  let hash = 0;
  for (let index = 0; index < text.length; index++) hash = (hash * 31 + text.charCodeAt(index)) & 0xfffffff;
  return hash;
};

/** Joins the texts that are not empty. */
export const joinTexts = (separator: string, ...texts: readonly (string | null | undefined)[]) =>
  texts.filter(Boolean).join(separator);
