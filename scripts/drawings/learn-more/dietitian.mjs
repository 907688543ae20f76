/*
 * Shows a dietitian at her desk in front of a window, as a `scene` for the learn-more pictures.
 * Order does the work of depth: the room and window come first, then the shelf, the person, and
 * last the desk with the laptop, which hides the middle of her coat and needs no cutting. The sign
 * on the lid is the same `mark` that brand.mjs draws, so a new mark changes this picture too.
 */
import { mark } from '../../../src/images/brand/mark.ts';
import { disc, fade, glow, limb, line, path, scene } from './shapes.mjs';

const skin = '#D99C74';
/**
 * A darker tone for the neck, so that the face painted over it stands out.
 */
const shade = '#BC7E58';
/**
 * Used on both sides of the face: a large shape and a bun behind it, then the fringe on top.
 */
const hair = '#4A2A1C';

/**
 * The rect filled with `below` starts at 752 and is 1198 high, which ends it exactly at 1950. The
 * mark has its middle at 12 12, so at 420 576 with a scale of 2.5 the middle falls on 450 606, the
 * centre of the lid. Moving the lid means moving the mark as well.
 */
export const dietitian = scene(
  [
    fade('room', '#123238', '#1D4B4E'),
    fade('sky', '#5F9490', '#F0BE83'),
    glow('glow', '#F8C27A', 0.6),
    fade('desk', '#7C4A32', '#4B2C22'),
    fade('below', '#102F30', '#082322', '#061716'),
    fade('coat', '#FFFDF9', '#DCD6CB'),
    fade('lid', '#4C6668', '#2E4548'),
  ],
  '<rect width="900" height="900" fill="url(#room)"/>',
  '<rect x="480" y="120" width="330" height="430" rx="14" fill="url(#sky)"/>',
  disc(690, 400, 70, '#FBE6B4'),
  path('M480 470C560 420 620 450 700 460S790 430 810 440V550H480Z', '#3F7F78'),
  line('M645 120V550M480 300H810', '#123238', 12),
  disc(640, 380, 460, 'url(#glow)'),
  // A shelf
  line('M70 330H330', '#0C2427', 14),
  '<rect x="96" y="238" width="26" height="86" rx="4" fill="#F57456"/><rect x="128" y="250" width="30" height="74" rx="4" fill="#EFB01E"/><rect x="164" y="230" width="24" height="94" rx="4" fill="#4FB8A8"/>',
  path('M238 280H302L292 324H248Z', '#D9D0C8'),
  line('M270 280C270 250 256 232 240 222M270 280C272 246 286 232 304 224M270 280V214', '#3BA58E', 12),
  // The dietitian
  path('M300 640C300 540 350 500 450 500S600 540 600 640Z', 'url(#coat)'),
  path('M412 500L450 580L488 500Z', '#2F8A7C'),
  path(limb('450 470 24, 450 506 24'), shade),
  path('M380 420C360 330 400 284 450 284S540 330 520 420C512 470 388 470 380 420Z', hair),
  disc(450, 268, 34, hair),
  path('M396 376C396 330 420 318 450 318S504 330 504 376C504 436 476 470 450 470S396 436 396 376Z', skin),
  path(
    'M391 392C388 322 418 306 450 306S512 322 509 392C500 362 486 346 466 332C442 350 412 358 391 392Z',
    hair,
  ),
  '<g fill="none" stroke="#1B1F1D" stroke-width="5"><circle cx="427" cy="392" r="17"/><circle cx="473" cy="392" r="17"/><path d="M444 390H456"/></g>',
  line('M436 432C444 440 456 440 464 432', '#8F4E36', 5),
  path(limb('330 590 36, 300 660 28, 380 690 20'), '#EDE7DC'),
  path(limb('570 590 36, 600 660 28, 520 690 20'), '#EDE7DC'),
  // Her desk
  '<rect y="690" width="900" height="66" fill="url(#desk)"/><rect y="752" width="900" height="1198" fill="url(#below)"/>',
  '<rect x="318" y="520" width="264" height="172" rx="16" fill="url(#lid)"/><rect x="292" y="686" width="316" height="14" rx="7" fill="#8FA5A5"/>',
  `<g transform="translate(420 576) scale(2.5)" fill="#E7EFEC"><path d="${mark.above + mark.below}"/></g>`,
  disc(708, 640, 30, '#E5573F'),
  disc(756, 634, 34, '#EFB01E'),
  disc(800, 644, 28, '#7DB955'),
  path('M664 650H846C842 690 812 704 755 704S668 690 664 650Z', '#F8F6F2'),
  path('M150 632H206V690A10 10 0 0 1 196 700H160A10 10 0 0 1 150 690Z', '#4FB8A8'),
  line('M208 646C228 646 228 678 208 678', '#4FB8A8', 8),
);
