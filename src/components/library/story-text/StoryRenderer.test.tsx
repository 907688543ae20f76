/*
 * Guards the rendering of headings whose words are spread over several nodes, here an emoji
 * followed by bold text.
 */
import '@test/signedOutPhone';
import { render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '@/design-system/theme/ThemeProvider';

import { StoryRenderer } from './StoryRenderer';

test('a heading that begins with an emoji keeps its words', () => {
  const content = [
    {
      type: 'heading',
      attrs: { level: 2 },
      content: [
        { type: 'emoji', attrs: { name: 'rocket', emoji: '🚀' } },
        { type: 'text', text: ' Faster charts', marks: [{ type: 'bold' }] },
      ],
    },
  ];
  // The renderer reads its styles from the theme, so it is mounted inside the provider.
  render(
    <ThemeProvider>
      <StoryRenderer content={content} formatSize="medium" />
    </ThemeProvider>,
  );
  // Checks the joined text of the single header, so losing either node fails the test.
  expect(screen.getByRole('header')).toHaveTextContent('🚀 Faster charts');
});
