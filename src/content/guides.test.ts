/*
 * Compares the control names in the guides with the source text of the app, so that a button
 * renamed in the app but not in a guide can make the test fail.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { RichTextNode } from '@/data/library/records/RichTextDocument';

import { howToUseTheTideraApp } from './howToUseTheTideraApp';
import { sensor101 } from './sensor101';

/**
 * Content is left out, because otherwise the guides' own words would count as proof that a control
 * exists.
 */
const NO_SCREENS = /\.(test|gallery)\.tsx?$|^(content|screens\/debug-menu)\//;

const readScreens = () =>
  readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !NO_SCREENS.test(file))
    .map((file) => readFileSync(join('src', file), 'utf8'))
    .join('\n');

/** Bold texts name controls, unless they open a paragraph or an item: those are its subject. */
const controlsIn = ({ content = [], type }: RichTextNode, isStep = false): string[] =>
  content.flatMap((node, index) =>
    node.marks?.some((mark) => mark.type === 'bold') && (isStep || index > 0)
      ? (node.text ?? '')
      : controlsIn(node, isStep || type === 'ordered_list'),
  );

test('the guides name only what the app says', () => {
  const guides = { ...howToUseTheTideraApp, ...sensor101 };
  const controls = Object.values(guides).flatMap(({ content, slug }) =>
    content.body.content.flatMap((node) => controlsIn(node)).map((control) => ({ control, slug })),
  );
  // An empty list would pass the last check without comparing anything, so this makes sure that
  // the guides yielded names.
  expect(controls.length).toBeGreaterThan(30);
  const screens = readScreens();
  // Characters other than letters, digits and underscores are escaped, so "Save?" is sought
  // literally. The name must fill a whole quoted string or JSX text, spaces aside: "Save" does not
  // match ">Save meal<".
  const isOnScreen = (text: string) =>
    new RegExp(String.raw`['">]\s*${text.replaceAll(/\W/g, String.raw`\$&`)}\s*['"<]`).test(screens);
  // Comparing with an empty array makes a failure print each missing control with the slug of its
  // guide.
  expect(controls.filter(({ control }) => !isOnScreen(control))).toEqual([]);
});
