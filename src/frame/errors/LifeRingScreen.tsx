import { messages } from '~/messages/messages';
import { DiamondLine } from '~/widgets/icons/DiamondLine';
import { CodeNotLoadedError } from '~/widgets/lazyComponent';
import { PageBody } from '~/widgets/page/PageBody';
import { Text } from '~/widgets/Text';
import { H1 } from '~/widgets/typography/Typography';
import { ErrorPage } from './ErrorPage';
import { NotLoadedScreen } from './NotLoadedScreen';
import { SimpleLifeRing } from './SimpleLifeRing';

interface LifeRingScreenProps {
  error: unknown;
  /** The guest has opened an onboard feature before boarding. */
  offShipProtection?: boolean;
}

/** The error page that replaces a crashed screen, and one whose code could not be loaded. */
export const LifeRingScreen = ({ error, offShipProtection = false }: LifeRingScreenProps) =>
  error instanceof CodeNotLoadedError ? (
    <NotLoadedScreen load={error.load} />
  ) : (
    <PageBody>
      <ErrorPage background="rgba(255, 255, 255, 0.8)">
        <H1 align="center">
          <Text message={offShipProtection ? messages.offShipProtection : messages.lifeRing} />
        </H1>
        <DiamondLine width={92} aria-hidden />
        <SimpleLifeRing />
      </ErrorPage>
    </PageBody>
  );
