/*
 * Greets the member by first name once useMe yields a user; until then the content view stands
 * empty, without a placeholder.
 */
import { useMe } from '@/data/user/useMe';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { Title1 } from '@/design-system/typography/Title1';

/** Shows who is signed in. */
export function PlainToday() {
  const { me } = useMe();
  return (
    <TideraContentView defaultPadding edges={['top']}>
      {me && <Title1>{`Hello ${me.firstName}`}</Title1>}
    </TideraContentView>
  );
}
