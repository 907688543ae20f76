/*
 * Builds one wide picture as a string of SVG: gradients first, under `defs`, then the shapes that
 * refer to them by id, so the name given to `fade` or `glow` must match its `url(#…)`. Shapes are
 * painted in the order of the list, from the sky to the cards, and a later one covers an earlier
 * one.
 */
import { disc, fade, glow, line, path } from '../learn-more/shapes.mjs';

/**
 * The height is fixed at 64, so the middle of a card lies 32 below its `y`: the card at 132 has
 * its disc and line at 164, the one at 172 at 204.
 */
const card = (x, y, width, color) =>
  `<rect x="${x}" y="${y}" width="${width}" height="64" rx="20" fill="${color}"/>`;

/** The head of a page: a day's curve over the hills, and the answers that make it the member's own. */
export const answers = {
  width: 780,
  height: 560,
  svg: `<svg viewBox="0 0 780 560"><defs>${[
    fade('sky', '#0F333C', '#2B6468', '#E0A06C'),
    fade('sun', '#FBE6B4', '#F0A24C'),
    glow('glow', '#F8C27A'),
    fade('far', '#4C7F79', '#2B5D59'),
    fade('near', '#175049', '#0A2D2B'),
  ].join('')}</defs>${[
    '<rect width="780" height="560" fill="url(#sky)"/>',
    disc(560, 330, 330, 'url(#glow)'),
    disc(560, 330, 96, 'url(#sun)'),
    path('M0 390C120 300 260 330 390 380S640 400 780 330V560H0Z', 'url(#far)'),
    path('M0 470C180 420 300 450 430 480S660 500 780 450V560H0Z', 'url(#near)'),
    line('M60 372C120 372 140 250 200 250S270 346 330 346S400 290 450 290S540 352 720 330', '#7FE3D0', 8),
    disc(200, 250, 15, '#F8F6F2'),
    disc(200, 250, 8, '#2A8A7D'),
    card(92, 132, 216, '#F8F6F2'),
    disc(126, 164, 15, '#2A8A7D'),
    line('M119 164L124 170L134 158', '#F8F6F2', 4),
    line('M160 164H272', '#B9C7C3', 9),
    card(420, 172, 176, '#F8F6F2'),
    disc(454, 204, 15, '#F57456'),
    line('M454 196V212M446 204H462', '#F8F6F2', 4),
    line('M488 204H562', '#B9C7C3', 9),
  ].join('')}</svg>`,
};
