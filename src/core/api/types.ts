/** The options that a caller may set for one request. The client adds the common headers and parameters. */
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
  /** Lets the caller abort the request. Without it the client creates its own controller. */
  controller?: AbortController;
}

/** The body of a server's error response. */
export interface ErrorReply {
  secondaryStatusCode?: string;
  message?: string;
  /** Further codes with their texts. */
  optionalData?: Record<string, string>;
  mdcKey?: string;
}

/**
 * Why a request failed. `status` and `data` are set when a server answered. `data` is a string unless the body was
 * JSON.
 */
export interface RequestFailure {
  message: string;
  status?: number;
  data?: ErrorReply | string;
}
