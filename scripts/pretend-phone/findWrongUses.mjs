import { parseSync, traverse } from '@babel/core';

/** These run a function in the app's own engine. */
const SENDERS = ['runOnJS', 'scheduleOnRN'];

/** The engine of animations has neither these, nor what the app adds to the language. */
const MISSING_GLOBALS =
  /^(Atomics|FinalizationRegistry|Iterator|SharedArrayBuffer|WebSocket|XMLHttpRequest|fetch|require|self|window)$/;
const MISSING_METHODS = /^toSorted$/;

const programs = new Map();

/** Whether a function is only handed back to the app, or asked for. */
function isHarmless(path) {
  const { key, parentPath: parent } = path;
  if (parent.isConditionalExpression() || parent.isIfStatement() || parent.isLogicalExpression())
    return key === 'test' || key === 'left' || isHarmless(parent);
  if (parent.isUnaryExpression() || parent.isBinaryExpression()) return true;
  return parent.isCallExpression() && key === 0 && SENDERS.includes(parent.node.callee.name);
}

/** What a function uses of the app: `["theme", "colors"]` for `theme.colors`. */
function readUses(code) {
  const uses = [];
  const faults = [];
  const ast = parseSync(`(${code})`, { babelrc: false, configFile: false });
  traverse(ast, {
    ReferencedIdentifier(path) {
      const binding = path.scope.getBinding(path.node.name);
      if (!binding && MISSING_GLOBALS.test(path.node.name))
        faults.push(`uses ${path.node.name}, which is not there`);
      const init = binding?.path.node.init;
      if (init?.type !== 'MemberExpression' || init.property.name !== '__closure') return;
      const names = [path.node.name];
      let whole = path;
      while (whole.parentPath.isMemberExpression({ computed: false }) && whole.key === 'object') {
        whole = whole.parentPath;
        names.push(whole.node.property.name);
      }
      uses.push({ names, isHarmless: isHarmless(whole) });
    },
    AssignmentExpression({ node: { left }, scope }) {
      if (left.type === 'Identifier' && !scope.hasBinding(left.name))
        faults.push(`writes to ${left.name}, which only the app has`);
    },
    MemberExpression({ node }) {
      if (!node.computed && MISSING_METHODS.test(node.property.name))
        faults.push(`uses ${node.property.name}, which is not there`);
    },
  });
  return { uses, faults };
}

/** What would end the app once the engine of animations runs this function. Packages know what they do. */
export function findWrongUses({ code, uses: given }) {
  const [, start, file, number] = /^function (\w+_)?(\w+?)Tsx?(\d+)\(/.exec(code) ?? [];
  if (!file || /reactNative/.test(start + file)) return [];
  if (!programs.has(code)) programs.set(code, readUses(code));
  const { uses, faults: known } = programs.get(code);
  const faults = [...known];
  for (const { names, isHarmless: isAllowed } of uses) {
    let there = given;
    for (const [index, name] of names.entries()) {
      const { fields, source } = there ?? {};
      if (!fields) break;
      there = fields[name];
      const text = names.slice(0, index + 1).join('.');
      if (there?.isUndefined === true && source[name] !== undefined)
        faults.push(`uses ${text}, which does not get there`);
      if (there?.isOnlyInApp === true && !isAllowed) faults.push(`uses ${text}, a function of the app`);
    }
  }
  return faults.map((fault) => `Animation ${number} of ${file} ${fault}`);
}
