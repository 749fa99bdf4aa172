import type { AppEpic } from '~/core/epics/types';
import { deckPlanEpics } from './deckPlans/epics';
import { expeditionEpics } from './expedition/epics';
import { faqEpics } from './faq/epics';
import { homeEpics } from './home/epics';
import { lifeOnboardEpics } from './lifeOnboard/epics';
import { pageEpics } from './pages/epics';

/** The content searches behind the home screens, the content pages and the screens about the ship. */
export const contentEpics: readonly AppEpic[] = [
  ...pageEpics,
  ...homeEpics,
  ...deckPlanEpics,
  ...faqEpics,
  ...lifeOnboardEpics,
  ...expeditionEpics,
];
