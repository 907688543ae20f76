/*
 * Renders a `SwipePager`, asks for another page and then fires the layout handler by hand, to see
 * where the pager scrolls.
 */
import { render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { Layout } from '@/constants/Layout';

import { SwipePager } from './SwipePager';

test('a layout that a browser tells of after the next page was asked for does not lead back', () => {
  const pager = (page: number) => (
    <SwipePager onSettle={() => {}} page={page}>
      {['first', 'second', 'third']}
    </SwipePager>
  );
  render(pager(0));
  const view = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.spyOn(view.instance, 'scrollTo');
  // Taken before the rerender on purpose: this handler from the first render must still find page
  // 1, which it does through a ref.
  const { onLayout } = view.props;
  screen.rerender(pager(1));
  onLayout();
  expect(scrollTo).toHaveBeenLastCalledWith({ x: Layout.screen.width, animated: false });
});
