/*
 * Answers a request for a payment gateway session with a fresh random id, repeated under both
 * field names.
 */
import { randomUUID } from 'node:crypto';
import { createFamily } from '../family';

export const commerce = createFamily().get('/v1.0.0/gateway/companyCode/:fleet', c => {
  const sessionId = `SESSION${randomUUID().replaceAll('-', '')}`;
  return c.json({
    gatewayApiVersion: '72',
    gatewayMID: 'SIMULATOR',
    sessionId,
    masterCardSessionId: sessionId,
  });
});
