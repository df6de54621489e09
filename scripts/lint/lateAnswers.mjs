// An answer may come when its customer has gone on to something else. What then leads away, opens or closes something,
// takes a guard away or changes a payment does so there. So each such call after a wait needs a look first: `isShown()`
// of useIsShown, or a function of one of the names below. What `useHistory` gives looks by itself.

const looks = new Set(['isShown', 'isWanted', 'isCurrent', 'isStillThere']);

const reaching = new Set([
  'openDrawer',
  'openDrawerThrottled',
  'openTransferDrawer',
  'closeDrawer',
  'closeAllDrawers',
  'removeGuards',
  'removeGuardsAndRedirect',
  'goBackOr',
  'setWorksheet',
]);

const nameOf = ({ type, name, property }) => (type === 'Identifier' ? name : type === 'MemberExpression' ? property.name : undefined);

const rule = {
  create(context) {
    /** The page's own history, which leads from wherever the customer is. */
    let plainHistory;
    const functions = [{ isLate: false }];
    const enter = () => void functions.push({ isLate: false });
    const leave = () => void functions.pop();

    const reachesFurther = (callee) =>
      reaching.has(nameOf(callee)) || (callee.type === 'MemberExpression' && plainHistory && callee.object.name === plainHistory);

    return {
      ImportSpecifier(node) {
        if (node.imported.name === 'history' && node.parent.source.value === '@/core/router') plainHistory = node.local.name;
      },
      'FunctionDeclaration': enter,
      'FunctionExpression': enter,
      'ArrowFunctionExpression': enter,
      'FunctionDeclaration:exit': leave,
      'FunctionExpression:exit': leave,
      'ArrowFunctionExpression:exit': leave,
      'AwaitExpression:exit'({ argument }) {
        if (argument.type !== 'ImportExpression') functions.at(-1).isLate = true;
      },
      CallExpression({ callee }) {
        const current = functions.at(-1);
        if (looks.has(nameOf(callee))) current.isLate = false;
        else if (current.isLate && reachesFurther(callee)) {
          context.report({ node: callee, message: 'By now the customer may be elsewhere: look first, as with useIsShown or useHistory.' });
        }
      },
    };
  },
};

export default { meta: { name: 'late' }, rules: { answers: rule } };
