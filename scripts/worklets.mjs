// Finds what ends the application on phones alone: a worklet that calls a function that isn't one. It needn't be
// written so: the compiler moves a function that uses nothing of its component out of the worklet around it.
import { Linter } from 'eslint';

const isFunction = ({ type }) => /Function/.test(type);

/** The worklets around a place, innermost first: each is made by a `function …Factory([…]) { … }([what it uses])`. */
function workletsAround(node) {
  const found = [];
  for (let one = node; one; one = one.parent)
    if (one.parent?.callee === one && /Factory$/.test(one.id?.name)) found.push(one);
  return found;
}

/** Those of a package have its name before their file's. What they call by mistake is for their authors to see. */
function isOurs({ id, body }) {
  const own = body.body.at(-1).argument.name;
  const place = id.name.startsWith(`${own}_`) ? id.name.slice(own.length + 1) : id.name;
  return !place.includes('_');
}

const rule = (importAt) => ({
  create({ sourceCode, report }) {
    function variableOf(identifier) {
      let scope = sourceCode.getScope(identifier);
      while (scope && !scope.set.has(identifier.name)) scope = scope.upper;
      return scope?.set.get(identifier.name);
    }
    /** All that a name may stand for. */
    function valuesOf(identifier) {
      const { defs = [], references = [] } = variableOf(identifier) ?? {};
      const [definition] = defs;
      if (definition?.type === 'FunctionName') return [definition.node];
      const given = definition?.type === 'Parameter' && workletsAround(definition.node)[0];
      if (given !== definition?.node) return references.flatMap(({ writeExpr }) => writeExpr ?? []);
      const [names] = given.params;
      const [values] = given.parent.arguments;
      return [values.elements[names.elements.findIndex(({ name }) => name === identifier.name)]];
    }
    function isPlainImport({ object, property }) {
      const [source] = object.type === 'Identifier' ? valuesOf(object) : [];
      if (source?.callee?.name !== 'require') return false;
      const value = importAt(source.arguments[0].property.value)?.[property.name];
      return typeof value === 'function' && !value.__workletHash;
    }
    function isStranger(value, worklet, seen = new Set()) {
      if (seen.has(value)) return false;
      seen.add(value);
      if (value.type === 'Identifier')
        return valuesOf(value).some((one) => isStranger(one, worklet, seen));
      if (value.type === 'MemberExpression') return isPlainImport(value);
      // What is written within a worklet goes with it.
      return isFunction(value) && !sourceCode.getAncestors(value).includes(worklet);
    }
    return {
      'CallExpression[callee.type="Identifier"]'({ callee }) {
        const worklet = workletsAround(callee).at(-1);
        if (worklet && isOurs(worklet) && isStranger(callee, worklet))
          report({
            node: callee,
            message: `${worklet.id.name.replace(/Factory$/, '')} calls "${callee.name}", which is no worklet`,
          });
      },
    };
  },
});

/** What is wrong in a module's text. `importAt` gives what its nth import exports. */
export const strangersIn = (module, importAt) =>
  new Linter()
    .verify(module, {
      plugins: { phone: { rules: { worklets: rule(importAt) } } },
      rules: { 'phone/worklets': 'error' },
      languageOptions: { sourceType: 'script' },
      linterOptions: { noInlineConfig: true },
    })
    .flatMap(({ ruleId, message }) => (ruleId ? message : []));
