/*
 * Follows a member store and a phone store through a sign-out: the first begins anew, the second
 * keeps its state.
 */
import { resetMemberData } from './memberData';
import { createMemberStore, createPhoneStore } from './memberStore';

interface Meal {
  title: string;
  setTitle: (title: string) => void;
}

/**
 * The creator reads this at each beginning, so a change before the reset shows that it ran again.
 */
let remembered = 'Soup';
const useMeal = createMemberStore<Meal>('meal', (set) => ({
  title: remembered,
  setTitle: (title) => set({ title }),
}));
const usePhone = createPhoneStore(() => ({ isUpToDate: false }));

test('a sign-out leaves the next member a store that has never been used', async () => {
  const titles: string[] = [];
  useMeal.subscribe(({ title }) => titles.push(title));
  const { setTitle } = useMeal.getState();
  setTitle('Rice');
  usePhone.setState({ isUpToDate: true });

  remembered = '';
  await resetMemberData();
  expect([useMeal.getState().title, useMeal.getInitialState().title]).toEqual(['', '']);
  expect(usePhone.getState().isUpToDate).toBe(true);

  // This action was taken before the sign-out and writes to the store left behind, so `titles`
  // must not show it.
  setTitle('An answer for the last member');
  useMeal.setState({ title: 'Bread' });
  useMeal.getState().setTitle('Toast');
  expect(titles).toEqual(['Rice', '', 'Bread', 'Toast']);
});
