// On a phone animations run in a JavaScript engine of their own, which gets copies of the worklets and of what they
// use. There a call of a plain function ends the app, and what is written to a variable of the app is lost. Browsers
// have one engine, so neither shows there.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';

import { transformSync, traverse } from '@babel/core';

const SOURCES = /^(?!.*\.(test|web|gallery|d)\.).*\.tsx?$/;
const MAY_HOLD_WORKLETS = /worklet|reanimated|Gesture\./;
const plugins = ['@babel/plugin-syntax-jsx', 'react-native-worklets/plugin'];

const programs = new Map();

/** The program of a file, in which each worklet stands in a factory that names what it uses in "__closure". */
function read(file) {
  if (!programs.has(file)) {
    const options = { filename: file, ast: true, code: false, configFile: false, babelrc: false };
    const presets = ['@babel/preset-typescript'];
    const { ast } = transformSync(readFileSync(file, 'utf8'), { ...options, plugins, presets });
    traverse(ast, { Program: (program) => void programs.set(file, program) });
  }
  return programs.get(file);
}

function findSource(from, name) {
  const path = name.startsWith('@/') ? resolve('src', name.slice(2)) : resolve(dirname(from), name);
  return /^[@.]\.?\//.test(name) ? ['.ts', '.tsx'].map((end) => path + end).find(existsSync) : undefined;
}

const isFunction = (node) => /^(Arrow)?Function/.test(node?.type ?? '');

/** Whether the name stands for a function that exists in the app's own engine only. What cannot be known counts as none. */
function isPlainFunction(binding, file) {
  if (!binding) return false;
  const { node, parent } = binding.path;
  if (binding.path.isImportSpecifier()) {
    const source = findSource(file, parent.source.value);
    return !!source && isPlainFunction(read(source).scope.getBinding(node.imported.name), source);
  }
  if (isFunction(node)) return binding.kind !== 'param';
  if (node.type !== 'VariableDeclarator') return false;
  const { id, init } = node;
  // const { min } = Math
  if (id.type === 'ObjectPattern')
    return init.type === 'Identifier' && !binding.scope.hasBinding(init.name, true);
  const maker = init?.type === 'CallExpression' ? init.callee.name : undefined;
  return (
    isFunction(init) || maker === 'useState' || (maker === 'useCallback' && isFunction(init.arguments[0]))
  );
}

/** Gestures with `runOnJS(true)` answer in the app's own engine. */
function runsInApp(factoryCall) {
  let call = factoryCall.parentPath;
  while (call?.isCallExpression() && call.get('callee').isMemberExpression()) {
    if (call.node.callee.property.name === 'runOnJS') return true;
    call = call.get('callee.object');
  }
  return false;
}

const faults = [];
for (const name of readdirSync('src', { recursive: true })) {
  const file = join('src', name);
  if (!SOURCES.test(name) || !MAY_HOLD_WORKLETS.test(readFileSync(file, 'utf8'))) continue;
  read(file).traverse({
    AssignmentExpression({ node: { left }, scope, parentPath }) {
      if (left.type !== 'MemberExpression' || left.property.name !== '__closure') return;
      const factory = parentPath.getFunctionParent();
      const worklet = scope.getBinding(left.object.name).path;
      const isInApp = runsInApp(factory.parentPath);
      const isOutside = (variable) => variable && !variable.path.findParent((path) => path === worklet);
      const report = (at, text) => faults.push(`${file}:${at.loc?.start.line ?? '?'} A worklet ${text}.`);
      worklet.traverse({
        CallExpression({ node: { callee } }) {
          const used = callee.type === 'Identifier' && factory.scope.parent.getBinding(callee.name);
          if (!isInApp && used && isPlainFunction(used, file))
            report(callee, `calls ${callee.name}, which is none`);
        },
        AssignmentExpression({ node, scope: inner }) {
          if (node.left.type === 'Identifier' && isOutside(inner.getBinding(node.left.name)))
            report(node, `writes to ${node.left.name}, which is not its own`);
        },
      });
    },
  });
}
for (const fault of new Set(faults)) console.error(fault);
process.exitCode = faults.length ? 1 : 0;
