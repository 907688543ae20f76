#version 300 es
// The welcome film: a sun rises behind a tide whose first crest is a day's glucose line. Lengths are in picture
// widths, y grows downwards. `turn` goes from 0 to 1 over the film; everything turns in whole rounds, so that the
// last frame leads into the first.
precision highp float;

uniform float turn;
uniform vec2 size;
out vec4 pixel;

const float ROUND = 6.2831853;

vec3 color(int hex) {
  return pow(vec3(float((hex >> 16) & 255), float((hex >> 8) & 255), float(hex & 255)) / 255.0, vec3(2.2));
}

float random(vec2 at) {
  at = fract(at * vec2(123.34, 456.21));
  at += dot(at, at + 45.32);
  return fract(at.x * at.y);
}

float swell(float x, float layer) {
  return 0.052 * sin(x * 4.1 + layer * 1.7 - ROUND * turn)
    + 0.026 * sin(x * 7.3 - layer * 2.3 - ROUND * turn + 1.3)
    + 0.012 * sin(x * 12.7 + layer * 3.1 + ROUND * turn * 2.0);
}

/** The glucose line: a rise after a meal, riding on the swell. */
float glucose(float x) {
  float meal = (x - 0.36 - 0.05 * sin(ROUND * turn)) / 0.17;
  return 1.4 - 0.075 * exp(-meal * meal) + 0.4 * swell(x, 0.0);
}

void main() {
  vec2 at = vec2(gl_FragCoord.x, size.y - gl_FragCoord.y) / size.x;
  float edge = 1.15 / size.x;

  // Sky, with the light of the sun in it
  vec2 sun = vec2(0.62, 1.405 + 0.008 * sin(ROUND * turn));
  float radius = 0.155;
  float away = length(at - sun);
  float breath = 1.0 + 0.06 * sin(ROUND * turn);
  vec3 light = mix(color(0x080C10), color(0x0C171C), smoothstep(0.0, 0.9, at.y));
  light = mix(light, color(0x1B5654), 0.8 * pow(clamp(at.y - 0.45, 0.0, 1.0), 2.2));
  light += color(0xE5762F) * 0.30 * breath * exp(-away * 6.2);
  light += color(0xF2A14F) * 0.26 * breath * exp(-away * away * 30.0);
  vec3 disc = mix(color(0xF9DFA5), color(0xE8702C), smoothstep(sun.y - radius, sun.y + radius * 0.35, at.y));
  light = mix(light, disc * 0.92, smoothstep(edge, -edge, away - radius));

  // Tide: five crests, one before the other, each with some of the sun on it
  float line = glucose(at.x);
  for (int i = 0; i < 5; i++) {
    float layer = float(i);
    float crest = i == 0 ? line : 1.43 + layer * 0.125 + (0.75 + layer * 0.08) * swell(at.x * 0.85, layer);
    float depth = at.y - crest;
    float sunny = (at.x - sun.x) / (0.16 + layer * 0.05);
    vec3 water = mix(color(0x0F4A45), color(0x07100F), layer / 4.5);
    water += color(0xF2A14F) * 0.22 * exp(-sunny * sunny) * exp(-depth * 9.0) * (1.0 - layer * 0.16);
    water += color(0x4FE3CA) * 0.05 * exp(-depth * 16.0) * (1.0 - layer * 0.15);
    water *= mix(1.0, 0.55, smoothstep(0.0, 0.16, depth));
    light = mix(light, water, smoothstep(-edge, edge, depth));
  }

  // Glucose line up to the newest reading, which sends out a ring three times a round
  float newest = 0.74;
  float slope = (glucose(at.x + 0.004) - glucose(at.x - 0.004)) / 0.008;
  float off = abs(at.y - line) / sqrt(1.0 + slope * slope);
  float past = smoothstep(-0.25, newest, at.x);
  vec3 mint = color(0x7DF0DC);
  light = mix(light, mint, 0.95 * past * step(at.x, newest) * smoothstep(0.0031 + edge, 0.0031 - edge, off));
  light += color(0x2FD9BD) * past * smoothstep(newest + 0.05, newest - 0.07, at.x)
    * (0.22 * exp(-off * 60.0) + 0.07 * exp(-off * 16.0));
  float reach = length(at - vec2(newest, glucose(newest)));
  float ring = fract(turn * 3.0);
  light += mint * 0.5 * exp(-reach * reach * 900.0);
  light = mix(light, vec3(1.0), smoothstep(0.011 + edge, 0.011 - edge, reach));
  light += mint * 0.35 * (1.0 - ring) * (1.0 - ring) * smoothstep(0.004, 0.0, abs(reach - 0.012 - 0.06 * ring));

  // Sparks that rise from the water
  for (int i = 0; i < 16; i++) {
    float which = float(i);
    float life = fract(random(vec2(which, 4.1)) + turn);
    vec2 spark = vec2(
      random(vec2(which, 1.7)) + 0.03 * sin(ROUND * (turn + which * 0.37)),
      1.38 - life * (0.5 + 0.6 * random(vec2(which, 2.2))));
    float distant = length(at - spark) / (0.0022 + 0.0035 * random(vec2(which, 7.7)));
    light += color(0xF2B96B) * 0.3 * pow(sin(3.14159 * life), 2.0) * exp(-distant * distant);
  }

  // A grain of less than one step of brightness keeps the dark sky free of bands.
  float grain = random(gl_FragCoord.xy * 0.137) + random(gl_FragCoord.yx * 0.091 + 7.0) - 1.0;
  pixel = vec4(pow(max(light, 0.0), vec3(1.0 / 2.2)) + grain / 255.0, 1.0);
}
