import { pageRoot } from '../constants/content';
import type { ContentSearch } from './types';

/**
 * These characters would end a value in the query. The API client encodes the rest when it sends the request.
 */
const encodeValue = (value: string | number | boolean) =>
  String(value).replace(/[%&#+]/g, encodeURIComponent);

/** The path of a search on the content server. The server wants all seven parameters, in this order. */
export const anchorSearch = ({
  root = pageRoot,
  type = '',
  query = '',
  orderby = 'name',
  offset = '',
  pagesize = '',
  hydrate = true,
}: ContentSearch = {}): string => {
  const parameters = {
    r: root.toLowerCase(),
    t: type,
    q: query,
    orderby,
    o: offset,
    p: pagesize,
    hydrate,
  };
  const pairs = Object.entries(parameters).map(([name, value]) => `${name}=${encodeValue(value)}`);
  return `/anchor/api/search?${pairs.join('&')}`;
};
