/*
 * Shows the active guide as a modal and ends it. The feature id in the store selects the pages,
 * which become `Guide` elements inside the pager. Closing the modal, leaving through the pager or
 * following an internal link all end in `close`, which logs the outcome, stores it for a scheduled
 * guide and clears the active one.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { analyticsLogEvent } from '~/core/actions/analytics';
import { guidedFeatureActions } from '~/core/actions/guidedFeatures';
import { ANALYTICS_EVENTS, UI_INTERACTIONS } from '~/core/constants/analytics';
import { DIALOG_ANSWERS } from '~/core/constants/dialogs';
import { GUIDED_FEATURE_STATUSES } from '~/core/constants/guidedFeatures';
import { getContentImageSrc } from '~/frame/contentPages/getContentImageSrc';
import { Guide } from '~/frame/contentPages/templates/Guide';
import { useContentLink } from '~/frame/contentPages/useContentLink';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { activeGuidedFeature } from '~/state/app';
import type { ContentLink } from '~/state/types/content';
import { BaseModal } from '~/widgets/dialogs/BaseModal';
import { GuidedFeaturePager } from './GuidedFeaturePager';
import { useGuidePages } from './useGuidePages';

const { COMPLETED, DISMISSED } = GUIDED_FEATURE_STATUSES;
const { guidedFeatureClearActive } = guidedFeatureActions.activeActions;

/**
 * The step is the name of the logged field: `logGuide('dismiss', 'main-tour')` sends `dismiss:
 * 'main-tour'` beside the interaction.
 */
const logGuide = (step: 'feature' | 'complete' | 'dismiss', featureId: string) =>
  analyticsLogEvent(ANALYTICS_EVENTS.UI_INTERACTION, {
    interaction: UI_INTERACTIONS.GUIDED_FEATURE,
    [step]: featureId,
  });

export const ActiveGuide = () => {
  const dispatch = useDispatch();
  const followLink = useContentLink();
  // A guide that was opened by hand has no `scheduleId`, and so no status to store. With no active
  // guide the id is an empty string, which keeps the hooks below callable.
  const { featureId = '', scheduleId } = useSelector(activeGuidedFeature) ?? {};
  const pages = useGuidePages(featureId);
  const hasPages = pages.length > 0;

  // Depends on `hasPages` and not on `pages`, so a new array with the same guide does not log the
  // opening again.
  useEffect(() => {
    if (hasPages) dispatch(logGuide('feature', featureId));
    // If its pages come back today, the schedule opens the guide again. On a later day it would open at a wrong time.
    else if (scheduleId) dispatch(guidedFeatureClearActive());
  }, [dispatch, featureId, scheduleId, hasPages]);

  // Any result other than `OK` counts as a dismissal.
  const close = (result: number) => {
    const isComplete = result === DIALOG_ANSWERS.OK;
    dispatch(logGuide(isComplete ? 'complete' : 'dismiss', featureId));
    // The status is stored before the active guide is cleared, so the entry is already marked as
    // finished when no guide is open any more.
    if (scheduleId) {
      const status = isComplete ? COMPLETED : DISMISSED;
      dispatch(guidedFeatureActions.scheduleActions.setScheduledFeatureStatus(scheduleId, status));
    }
    dispatch(guidedFeatureClearActive());
  };

  // An internal link leads to another screen, which the modal would cover, so the guide closes.
  // Other links leave it open for the guest to come back to.
  const follow = (link: ContentLink) => {
    followLink(link);
    if (link.type === 'internal') close(DIALOG_ANSWERS.DISMISSED);
  };

  // Must stay below the hooks, which have to run in the same order on each render.
  if (!hasPages) return null;
  return (
    <BaseModal
      isOpen
      contentLabel={pages[0]?.headline ?? formatMessage(messages.guide)}
      onRequestClose={() => close(DIALOG_ANSWERS.DISMISSED)}
    >
      <GuidedFeaturePager
        onCloseRequest={close}
        pages={pages.map(({ id, headline, body, image, link }) => (
          <Guide
            key={id}
            headline={headline}
            content={body}
            image={{ ...image, src: getContentImageSrc(image) }}
            button={link && { ...link, onClick: () => follow(link) }}
          />
        ))}
      />
    </BaseModal>
  );
};
