import type { RequestOptions } from './types';

/** The client type that a request declares. Some servers answer each type differently. */
type Client = 'keyCard' | 'mobile' | 'nativeShip' | 'ship';

export const asClient = (client: Client, options: RequestOptions = {}): RequestOptions => ({
  ...options,
  headers: { 'Client-Id': client, ...options.headers },
});

/** For requests without a body whose server still wants to be told the content type. */
export const JSON_CONTENT: RequestOptions = { headers: { 'Content-Type': 'application/json' } };

const withBody = (client: Client, contentType: string, body: string) =>
  asClient(client, { headers: { 'Content-Type': contentType }, body });

export const jsonBody = (client: Client, body: unknown) =>
  withBody(client, 'application/json', JSON.stringify(body));

/** Builds a URL-encoded form body. */
export const formBody = (client: Client, fields: Readonly<Record<string, string>>) =>
  withBody(client, 'application/x-www-form-urlencoded;charset=UTF-8', new URLSearchParams(fields).toString());
