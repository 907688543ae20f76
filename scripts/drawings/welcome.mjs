/**
 * Makes the welcome film and its still, `node scripts/drawings/welcome.mjs`. It takes some minutes and needs
 * ffmpeg; nothing else in the project does.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync, writeFileSync } from 'node:fs';

import { chromium } from 'playwright-core';

import { findChromium } from '../chromium.mjs';

// No phone is too weak to decode this size.
const SIZE = [880, 1904];
const FRAMES_PER_SECOND = 30;
const FRAMES = 8 * FRAMES_PER_SECOND;

/** Runs in the page: gives `window.draw`, which draws the film at a moment from 0 to 1. */
function prepare({ shader, size }) {
  const canvas = Object.assign(document.createElement('canvas'), { width: size[0], height: size[1] });
  const gl = canvas.getContext('webgl2', { preserveDrawingBuffer: true });
  const program = gl.createProgram();
  // Needs no vertex buffer: the ids 0, 1 and 2 become the corners (-1, -1), (3, -1) and (-1, 3),
  // one triangle that covers the whole canvas, so the fragment shader runs for each pixel.
  const wholePicture = `#version 300 es
    void main() { gl_Position = vec4(vec2((gl_VertexID << 1) & 2, gl_VertexID & 2) * 2.0 - 1.0, 0, 1); }`;
  for (const [type, source] of [
    [gl.VERTEX_SHADER, wholePicture],
    [gl.FRAGMENT_SHADER, shader],
  ]) {
    const part = gl.createShader(type);
    gl.shaderSource(part, source);
    gl.compileShader(part);
    if (!gl.getShaderParameter(part, gl.COMPILE_STATUS)) throw new Error(gl.getShaderInfoLog(part));
    gl.attachShader(program, part);
  }
  gl.linkProgram(program);
  gl.useProgram(program);
  gl.uniform2fv(gl.getUniformLocation(program, 'size'), size);
  // Gives the bare base64 after the comma of the data URL. The quality of 0.85 counts for JPEG;
  // PNG ignores it.
  window.draw = (turn, type) => {
    gl.uniform1f(gl.getUniformLocation(program, 'turn'), turn);
    gl.drawArrays(gl.TRIANGLES, 0, 3);
    return canvas.toDataURL(type, 0.85).split(',')[1];
  };
}

const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
});
const page = await browser.newPage();
// Playwright sends `prepare` to the page as source text, so it can use nothing from this module
// but what is passed here.
await page.evaluate(prepare, {
  shader: readFileSync(new URL('welcome.frag', import.meta.url), 'utf8'),
  size: SIZE,
});
const draw = async (turn, type) =>
  Buffer.from(await page.evaluate(([at, as]) => window.draw(at, as), [turn, type]), 'base64');

writeFileSync('src/images/welcome.jpg', await draw(0, 'image/jpeg'));

/**
 * Joined and split again at spaces below, so no single argument may contain one.
 */
const OPTIONS = [
  `-v error -y -f image2pipe -framerate ${FRAMES_PER_SECOND} -c:v png -i -`,
  '-vf scale=out_color_matrix=bt709:out_range=tv -pix_fmt yuv420p',
  '-colorspace bt709 -color_primaries bt709 -color_trc bt709 -color_range tv',
  '-c:v libx264 -profile:v high -level 4.0 -refs 4 -preset veryslow -crf 20',
  `-x264-params keyint=${FRAMES}:aq-mode=3:chroma-qp-offset=-4`,
  '-movflags +faststart src/images/welcome.mp4',
];
const encoder = spawn('ffmpeg', OPTIONS.join(' ').split(' '), { stdio: ['pipe', 'inherit', 'inherit'] });
// The moments run from 0 to 239/240 and never reach 1, so a loop does not show its first picture
// twice. Waiting for `drain` keeps frames from piling up in memory when ffmpeg is slower than the
// drawing.
for (let frame = 0; frame < FRAMES; frame++) {
  if (!encoder.stdin.write(await draw(frame / FRAMES, 'image/png'))) await once(encoder.stdin, 'drain');
}
// The end of the input tells ffmpeg to finish the film, hence the wait for its exit afterwards.
encoder.stdin.end();
await once(encoder, 'exit');
await browser.close();
