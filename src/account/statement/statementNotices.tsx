/*
 * Shows the notices that take the place of a statement while it loads or after a failure, and the
 * notes under it. The wording of the notes comes from `DISCLAIMERS`, so a change there shows here
 * too.
 */
import { Fragment } from 'react';
import { fleet } from '~/data/fleet';
import { messages } from '~/messages/messages';
import { MailLink } from '~/widgets/links/MailLink';
import { Spinner } from '~/widgets/overlays/Spinner';
import { Text } from '~/widgets/Text';
import { Body1, Body3, H3 } from '~/widgets/typography/Typography';
import { DISCLAIMERS } from './statementText';

/**
 * The `alert` role makes screen readers announce the text. The spinner stands outside it.
 */
export const StatementLoader = () => (
  <>
    <Body1 role="alert" align="center" margin="1rem 0">
      <Text message={messages.fetchingStatement} />
    </Body1>
    <Spinner />
  </>
);

export const StatementError = () => (
  <Body1 role="alert" align="center" color="error" margin="1rem 0">
    <Text message={messages.errorFetchingStatement} />
  </Body1>
);

/**
 * An entry without a text shows its heading alone. The last one gets its body from the paragraph
 * after the loop, which needs a link as a value, so that entry must stay last.
 */
export const StatementDisclaimers = () => (
  <section>
    {DISCLAIMERS.map(({ title, text }, index) => (
      <Fragment key={title.id}>
        <H3
          component="h2"
          italic
          fontSize={index === 0 ? undefined : '1.125rem'}
          margin={index === 0 ? '2rem 0 0' : '1rem 0 0.25rem'}
        >
          <Text message={title} />
        </H3>
        {text && (
          <Body3 italic>
            <Text message={text} />
          </Body3>
        )}
      </Fragment>
    ))}
    <Body3 italic>
      <Text
        message={messages.postCruiseStatementQuestions}
        values={{ onboardBillingEmail: <MailLink address={fleet.emails.onboardBilling} /> }}
      />
    </Body3>
  </section>
);
