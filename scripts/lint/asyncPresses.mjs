// Buttons refuse a handler that gives a promise, since a second press would run it again. `() => void save()` gives none,
// and gets past them.

// What these do may be done twice.
const harmless = new Set(['setFieldValue', 'setFieldTouched', 'requestNative']);

const rule = {
  create(context) {
    /** Handlers by their names, with the place of the `void` inside. */
    const named = new Map();
    const report = (node) =>
      context.report({
        node,
        message: 'A second press would do this again. AsyncButton takes the promise; without one, put the call in braces.',
      });

    return {
      UnaryExpression(node) {
        if (node.operator !== 'void' || node.argument.type !== 'CallExpression' || harmless.has(node.argument.callee.name)) return;
        let handler = node.parent;
        while (handler && !/Function/.test(handler.type)) handler = handler.parent;
        // One that gives a promise of its own answers for it.
        if (handler?.async) return;
        const owner = handler?.parent;
        if (owner?.type === 'VariableDeclarator') named.set(owner.id.name, node);
        if (owner?.type === 'JSXExpressionContainer' && owner.parent.name?.name === 'onClick') report(node);
      },
      'JSXAttribute:exit'({ name, value }) {
        if (name.name === 'onClick' && named.has(value?.expression?.name)) report(named.get(value.expression.name));
      },
    };
  },
};

export default { meta: { name: 'press' }, rules: { promises: rule } };
