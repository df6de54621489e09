/*
 * Finds the text keys that a TypeScript source uses without a default text, by reading its syntax
 * tree. A first pass gathers the file's constants and functions; from these it works out which
 * functions hand an argument on to a known translator, and what they add to it. A second pass over
 * the same nodes resolves call arguments, JSX attributes and certain object members to the strings
 * they may come to. Names are matched across the whole file without regard to scope.
 */
import { parseSync } from '@swc/core';

type Node = Record<string, any>;

/** A key in use; "*" stands for the parts that are only known at run time. */
export type TextKey = string;

/** Functions whose first argument is a text key; the file's own ones that hand their argument on are found. */
const TRANSLATORS = ['translate', 'translateCode', 'translateWithDefault'];
const KEY_TABLES = ['namespaceKeys', 'translateTextTable'];

/**
 * At least one dot is needed, and the first part must begin with a letter. So 'ui-x:a.title' and
 * 'a.*.label' pass, while 'accounts', '*' and '*.title' are dropped.
 */
const looksLikeKey = (text: string) => /^([\w-]+:)?[A-Za-z][\w-]*(\.[\w*-]+)+$/.test(text);

/**
 * Gives a node before its children, which keeps the keys in source order. Arrays and objects
 * without a type are searched but not given themselves.
 */
function* walk(node: unknown): Generator<Node> {
  if (Array.isArray(node)) {
    for (const child of node) yield* walk(child);
  } else if (node && typeof node === 'object') {
    if ('type' in node) yield node as Node;
    for (const child of Object.values(node)) yield* walk(child);
  }
}

const unwrap = (node?: Node): Node | undefined =>
  node && /^(Ts(As|Const|Satisfies|NonNull)Expression|TsConstAssertion|ParenthesisExpression)$/.test(node.type)
    ? unwrap(node.expression)
    : node;

/**
 * The name that a chain of members starts from: keys[kind].title leads to "keys". Anything else,
 * such as a call, gives undefined.
 */
const rootName = (node?: Node): string | undefined =>
  node?.type === 'MemberExpression' ? rootName(unwrap(node.object)) : node?.type === 'Identifier' ? node.value : undefined;

const calleeName = (call: Node): string | undefined =>
  call.callee.type === 'MemberExpression' ? call.callee.property.value : call.callee.value;

const textOf = (quasi: Node): string => quasi.cooked ?? quasi.raw;

/**
 * A template has one more fixed piece than expressions, so joining puts one "*" in the place of
 * each expression.
 */
const templateKey = (node: Node): string => node.quasis.map(textOf).join('*');

/** What `a ? b : c` or `a ?? b` may come to. */
const choicesOf = (node?: Node): Node[] => {
  // The condition is left out, so a string inside it, as in isSet('a.setting') ? …, is not taken
  // for a key.
  if (node?.type === 'ConditionalExpression') return [node.consequent, node.alternate];
  return node?.type === 'BinaryExpression' && ['??', '||', '&&'].includes(node.operator) ? [node.left, node.right] : [];
};

const literalsIn = (node: unknown): string[] =>
  [...walk(node)].flatMap((one) =>
    one.type === 'StringLiteral' ? [one.value] : one.type === 'TemplateLiteral' ? [templateKey(one)] : [],
  );

/** The text keys of one source file that have no default text beside them. */
export function findTextKeys(source: string, tsx = true): TextKey[] {
  const nodes = [...walk(parseSync(source, { syntax: 'typescript', tsx }).body)];
  const constants = new Map<string, Node>();
  const functions: { name: string; parameters: string[]; body: Node }[] = [];
  for (const node of nodes) {
    const isFunction = node.type === 'FunctionDeclaration';
    const name = isFunction ? node.identifier.value : node.type === 'VariableDeclarator' ? node.id.value : undefined;
    const value = isFunction ? node : unwrap(node.init);
    if (!name || !value) continue;
    // A function declaration wraps each parameter in a node with pat; an arrow function does not.
    // A destructured parameter becomes undefined but keeps its place, so that indexes still match
    // argument positions.
    const parameters = value.params?.map((one: Node) => (one.pat ?? one).value);
    if (parameters?.length && value.body) functions.push({ name, parameters, body: value.body });
    else constants.set(name, value);
  }

  // Looked at before the constants: a name that is a parameter anywhere in the file counts as
  // unknown.
  const parameters = new Set(functions.flatMap((one) => one.parameters));

  /** The texts that an expression may come to, with "*" for what only shows at run time. */
  const keysOf = (node?: Node): string[] => {
    const value = unwrap(node);
    const choices = choicesOf(value);
    if (choices.length) return choices.flatMap(keysOf);
    if (value?.type === 'StringLiteral') return [value.value];
    if (value?.type === 'TemplateLiteral') {
      // Builds every combination from left to right. For `${key}.${count === 1 ? 'one' : 'other'}`
      // the list goes from [''] to ['*.'] to ['*.one', '*.other'].
      return value.expressions.reduce(
        (starts: string[], part: Node, index: number) =>
          starts.flatMap((start) => keysOf(part).map((text) => start + text + textOf(value.quasis[index + 1]))),
        [textOf(value.quasis[0])],
      );
    }
    const name = rootName(value) ?? '';
    return parameters.has(name) ? ['*'] : textsOfConstant(name);
  };

  const known = new Map<string, string[]>();
  function textsOfConstant(name: string): string[] {
    const constant = constants.get(name);
    if (!constant) return ['*'];
    if (!known.has(name)) {
      // Constants of one name, in different places, may lead back to each other.
      known.set(name, ['*']);
      // A choice is resolved branch by branch; from anything else all strings inside are taken, so
      // keys[kind] gives the whole table's texts, whatever kind is.
      const texts = choicesOf(constant).length ? keysOf(constant) : literalsIn(constant);
      if (texts.length) known.set(name, texts);
    }
    return known.get(name)!;
  }

  // What each function makes of which argument: "*" for the key as it is, "*.description" for an addition.
  const translators = new Map(TRANSLATORS.map((name) => [name, new Map([['*', 0]])]));
  const callsIn = (body: unknown) =>
    [...walk(body)].filter((node) => node.type === 'CallExpression' && translators.has(calleeName(node) ?? ''));
  // A function may stand before the one it calls: tag calls text, which only becomes known later
  // in the first round, so tag is found in the second. Each round reaches at least one call
  // further.
  for (let round = 0; round < 3; round++) {
    for (const { name, parameters, body } of functions) {
      if (TRANSLATORS.includes(name)) continue;
      // Calls to itself are left out, since a template argument would keep adding longer forms to
      // the very map being walked.
      for (const call of callsIn(body).filter((one) => calleeName(one) !== name)) {
        for (const [outer, position] of translators.get(calleeName(call)!)!) {
          const argument = unwrap(call.arguments[position]?.expression);
          const isTemplate = argument?.type === 'TemplateLiteral';
          const used = isTemplate ? argument.expressions[0] : argument;
          // The argument, or the first expression of a template, must be the bare parameter;
          // otherwise the function hands nothing on.
          const index = used?.type === 'Identifier' ? parameters.indexOf(used.value) : -1;
          if (index < 0) continue;
          const forms = translators.get(name) ?? new Map<string, number>();
          // The new ending goes where the called function's "*" stands: if that one makes "*.more"
          // and gets `${key}.x`, this one makes "*.x.more".
          for (const form of isTemplate ? keysOf(argument) : ['*']) forms.set(outer.replace('*', form), index);
          translators.set(name, forms);
        }
      }
    }
  }

  const found = new Set<string>();
  const add = (keys: string[]) => keys.filter(looksLikeKey).forEach((key) => found.add(key));
  for (const node of nodes) {
    if (node.type === 'CallExpression') {
      const name = calleeName(node) ?? '';
      const given = node.arguments.map((argument: Node) => unwrap(argument.expression));
      const [first, second] = given;
      for (const [form, position] of translators.get(name) ?? []) {
        // A default is a string or template written directly after the key; a variable there does
        // not count as one.
        const hasDefault = ['StringLiteral', 'TemplateLiteral'].includes(given[position + 1]?.type);
        if (!hasDefault) add(keysOf(given[position]).map((key) => form.replace('*', key)));
      }
      if (KEY_TABLES.includes(name)) {
        // Gives the table's keys their bundle, so 'a.title' under 'ui-x' becomes 'ui-x:a.title'.
        // The other table function has its texts in the first argument and gets no prefix.
        const bundle = name === 'namespaceKeys' && first?.type === 'StringLiteral' ? `${first.value}:` : '';
        add(literalsIn(name === 'namespaceKeys' ? second : first).map((key) => bundle + key));
      }
    } else if (node.type === 'JSXOpeningElement') {
      const attributes = new Map<string, Node>(
        node.attributes.filter((one: Node) => one.name).map((one: Node) => [one.name.value, one.value]),
      );
      const value = (name: string) => {
        const attribute = attributes.get(name);
        return keysOf(attribute?.type === 'JSXExpressionContainer' ? attribute.expression : attribute);
      };
      if (node.name.value === 'L10n' && !attributes.has('defaultValue')) add(value('name'));
      if (node.name.value === 'HtmlL10n' && attributes.has('translate')) add(value('l10n'));
      // Components take a key where they take a text.
      const isComponent = /^[A-Z]/.test(node.name.value ?? '');
      for (const name of attributes.keys()) {
        // Names ending in "Key" count on plain elements too, but a bare "key" does not, as the
        // capital is required.
        if (name.endsWith('Key') || (isComponent && /^(title|text)$|(Title|Text)$/.test(name))) add(value(name));
      }
    } else if (node.type === 'ObjectExpression') {
      const members = new Map<string, Node>(
        node.properties.flatMap((one: Node) => {
          // A shorthand member stands for itself, so { title } is resolved through the constant
          // title. Methods are kept for their presence, as render is below; spreads add nothing.
          if (one.type === 'Identifier') return [[one.value, one]];
          if (one.type === 'MethodProperty') return [[one.key.value, one]];
          return one.type === 'KeyValueProperty' ? [[one.key.value, one.value]] : [];
        }),
      );
      // Navigation items name their label by its key.
      if (members.has('title') && members.has('href')) add([...keysOf(members.get('title')), ...keysOf(members.get('ariaLabel'))]);
      // Steps of a wizard.
      if (members.has('title') && (members.has('component') || members.has('render'))) add(keysOf(members.get('title')));
      // A text definition without a default text.
      if (members.has('name') && members.has('bundle') && !members.has('value')) add(keysOf(members.get('name')));
      // The small letter before "Key" lets titleKey through but not a member named just "Key".
      for (const [name, value] of members) if (/[a-z]Key$/.test(name)) add(keysOf(value));
    }
  }
  return [...found];
}
