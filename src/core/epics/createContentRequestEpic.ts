import { createRequestEpic } from './createRequestEpic';
import type { ActionMatcher, RequestEpicConfig } from './requestEpicConfig';
import type { AppEpic } from './types';

export type ContentRequestEpicConfig<Creator extends ActionMatcher, Reply> = Omit<
  RequestEpicConfig<Creator, Reply>,
  'apiPath' | 'type'
> & { contentPath: RequestEpicConfig<Creator, Reply>['apiPath'] };

/**
 * Creates a request epic for the content server. Content rarely changes, so a path is read at most every two
 * minutes.
 */
export const createContentRequestEpic = <Creator extends ActionMatcher, Reply = unknown>({
  contentPath,
  options,
  ...config
}: ContentRequestEpicConfig<Creator, Reply>): AppEpic =>
  createRequestEpic<Creator, Reply>({
    ...config,
    type: 'getContentJson',
    apiPath: contentPath,
    options: { ...options, throttle: { throttleUrlTime: true, ...options?.throttle } },
  });
