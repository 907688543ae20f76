/*
 * Runs the kit rule over one supply at a time, each row changing the subscription or the latest
 * order that decides the answer.
 */
import { canOrderKit } from './canOrderKit';

/**
 * Both flags are false and the member may still order: it is the presence of a dexcom or abbott
 * entry that counts, not its content.
 */
const requirements = { dexcom: { hasSupportedShippingAddress: false, requirementsMet: false }, abbott: null };
const order = (type: string, status: string) => ({ type, items: [{ status }] });
const kit = (status: string) => order('us_adhoc_cgm_order', status);

test.each([
  ['nobody who may not have a sensor', {}, false],
  ['a member without an order', { requirements }, true],
  ['a member with a subscription', { requirements, subscription: { status: 'active' } }, false],
  ['one whose subscription has ended', { requirements, subscription: { status: 'canceled' } }, true],
  ['one who waits for a kit', { requirements, latestOrder: kit('shipped') }, false],
  ['one whose last kit has come', { requirements, latestOrder: kit('complete') }, true],
  ['one who waits for something else', { requirements, latestOrder: order('us_order', 'shipped') }, true],
])('%s can order: %j', (_who, supply, can) => {
  expect(canOrderKit(supply)).toBe(can);
});
