/** What a caller may set for one request. The client adds what every request carries. */
export interface RequestOptions {
  method?: string;
  headers?: Readonly<Record<string, string>>;
  body?: string;
  credentials?: RequestCredentials;
  cache?: RequestCache;
  mode?: RequestMode;
  /** Added to the query after the path's own parameters. */
  searchParams?: Readonly<Record<string, string | number | boolean>>;
  /** Milliseconds; 60 seconds when left out. */
  timeout?: number;
  /** Aborts the request in place of a controller of the client's own. */
  controller?: AbortController;
}

/** What the servers tell about a request that they refuse. */
export interface ErrorReply {
  secondaryStatusCode?: string;
  message?: string;
  /** Further codes with their texts. */
  optionalData?: Record<string, string>;
  mdcKey?: string;
}

/** Why a request failed: `status` and `data` are there when a server answered, `data` as text unless it is JSON. */
export interface RequestFailure {
  message: string;
  status?: number;
  data?: ErrorReply | string;
}
