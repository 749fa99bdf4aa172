/*
 * Lists the terms of use as numbered paragraphs, with a button that returns to the registration
 * form. The network state decides whether that is the onboard route or the ordinary one. Both the
 * way here and the way back replace the history entry, and the form's values wait in the store
 * meanwhile.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import type { Destination } from '~/core/routeStates';
import { TERMS_OF_USE } from '~/data/termsOfUse';
import { messages } from '~/messages/messages';
import { isOnShipNetwork } from '~/state/app';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { PrivacyPolicyLink } from '~/widgets/links/PrivacyPolicyLink';
import { CenteredColumn } from '~/widgets/page/CenteredColumn';
import { ContentWidth } from '~/widgets/page/ContentWidth';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { PageHeading } from '~/widgets/typography/PageHeading';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { Body1 } from '~/widgets/typography/Typography';

/** The terms are several screens long, so the way back stays in sight while they scroll. */
const BackBar = styled(CenteredColumn)({
  position: 'sticky',
  bottom: 0,
  margin: `0 -1.5rem calc(-1.5rem - ${PAGE_END})`,
  padding: `1rem 1.5rem ${PAGE_END}`,
  background: theme.white,
  boxShadow: `0 -12px 12px ${theme.white}`,
});

/**
 * An element and not a string, so that the name keeps its emphasis inside the translated title. It
 * depends on no props and can be shared by all renders.
 */
const appName = (
  <em>
    <Text message={messages.appName} />
  </em>
);

/** Opens from the registration form and leads back to it. */
export const TermsOfUseScreen = () => {
  const dispatch = useDispatch();
  const isAboard = useSelector(isOnShipNetwork);
  const state = { fromTOU: true };
  // Both routes lead to step 1, which holds the link to the terms. Going to step 0 instead would
  // mount the account step, which clears the password and the passkey data.
  const registration: Destination = isAboard
    ? { pathname: '/registration/onboard/step/1', state }
    : { pathname: '/registration/step/1', state };
  usePageTitle(messages.tou);

  // Numbers start at 1 while the index starts at 0, so the privacy link at index 0 follows
  // paragraph 1. The paragraph text serves as the React key, so no two paragraphs may be
  // identical.
  return (
    <ContentWidth>
      <PagePadding>
        <PageHeading title={<Text message={messages.touTitle} values={{ appName }} />} />
        {TERMS_OF_USE.map((paragraph, index) => (
          <Body1 key={paragraph} component="div" margin="0 0 1rem">
            {index + 1}. <SanitizedHtml component="span" html={paragraph} />
            {index === 0 && (
              <>
                {' '}
                <PrivacyPolicyLink />
              </>
            )}
          </Body1>
        ))}
        <BackBar>
          <Button
            type="button"
            kind={BUTTON_KINDS.SECONDARY_CTA}
            onClick={() => dispatch(navigateReplace(registration))}
          >
            <Text message={messages.backToReg} />
          </Button>
        </BackBar>
      </PagePadding>
    </ContentWidth>
  );
};
