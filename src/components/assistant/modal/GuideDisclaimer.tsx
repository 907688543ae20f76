/*
 * Renders a fixed, centred notice about medical advice and possible errors in small type.
 */
import { Caption1 } from '@/design-system/typography/Caption1';

export const GuideDisclaimer = () => (
  <Caption1 color="tertiary" style={{ paddingHorizontal: 32, textAlign: 'center' }}>
    Quorvi is not for medical advice. Responses are in beta and may contain errors.
  </Caption1>
);
