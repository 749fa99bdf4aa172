import type { RequestOptions } from './types';

/** As what the app presents itself; some servers answer each of them differently. */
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

/** Values may hold any character: they are encoded. */
export const formBody = (client: Client, fields: Readonly<Record<string, string>>) =>
  withBody(client, 'application/x-www-form-urlencoded;charset=UTF-8', new URLSearchParams(fields).toString());
