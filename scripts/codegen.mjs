// Reads src/api/schema.graphql and documents.graphql; writes the app's documents with their hooks
// (src/api/operations.ts), what its cache and its sync have to know of the schema (src/api/schema.ts)
// and the types of the local server's resolvers (server/schema.ts).
import { readFileSync, writeFileSync } from 'node:fs';
import { plugin as operationTypes } from '@graphql-codegen/typescript-operations';
import * as g from 'graphql';

const read = (file) => readFileSync(new URL(`../${file}`, import.meta.url), 'utf8');
const write = (file, lines) =>
  writeFileSync(
    new URL(`../${file}`, import.meta.url),
    `// Written by scripts/codegen.mjs.\n${lines.join('\n')}\n`,
  );

const schema = g.buildSchema(read('src/api/schema.graphql'));
const document = g.parse(read('src/api/documents.graphql'));
const errors = g.validate(schema, document);
if (errors.length) throw new Error(errors.join('\n\n'));

// ---- The app: one constant per definition, one function per hook

const types = await operationTypes(schema, [{ document }], {
  enumType: 'const',
  inlineFragmentTypes: 'combine',
  nonOptionalTypename: true,
  skipTypeNameForRoot: true,
  scalars: { ID: 'string' },
});

const hooks = {
  Query: ['Query', 'LazyQuery', 'SuspenseQuery'],
  Mutation: ['Mutation'],
  Subscription: ['Subscription'],
};

function writeHook(hook, name, constant, data, variables, isRequired) {
  const generics = hook === 'SuspenseQuery' ? variables : `${data}, ${variables}`;
  let options = `use${hook}.Options<${generics}>`;
  // The function of these two hooks takes the variables, so that the type can insist on them.
  if (hook === 'Mutation') options = `Omit<${options}, 'variables'>`;
  const mark = isRequired && hook !== 'Mutation' && hook !== 'LazyQuery' ? '' : '?';
  return `export const use${name}${hook} = (options${mark}: ${options}) => use${hook}(${constant}, options)`;
}

const definitions = new Map(document.definitions.map((node) => [node.name.value, node]));
const written = new Map();

/** Writes a definition behind the fragments that it spreads and answers the name of its constant. */
function writeDefinition(node) {
  const name = node.name.value;
  const kind = node.operation ? node.operation[0].toUpperCase() + node.operation.slice(1) : 'Fragment';
  const constant = name + (node.operation ? 'Document' : 'FragmentDoc');
  if (written.has(constant)) return constant;

  const parts = new Set([`\`${g.stripIgnoredCharacters(g.print(node))}\``]);
  g.visit(node, {
    FragmentSpread: (spread) => void parts.add(writeDefinition(definitions.get(spread.name.value))),
  });
  const data = name + kind;
  const variables = node.operation ? `${data}Variables` : 'Record<string, never>';
  const isRequired = node.variableDefinitions?.some(({ type }) => type.kind === g.Kind.NON_NULL_TYPE);
  written.set(constant, [
    `export const ${constant} = /*#__PURE__*/ parseDocument<${data}, ${variables}>(${[...parts].join(', ')})`,
    ...(hooks[kind] ?? []).map((hook) => writeHook(hook, name, constant, data, variables, isRequired)),
  ]);
  return constant;
}
document.definitions.forEach(writeDefinition);

write('src/api/operations.ts', [
  `import { ${Object.values(hooks)
    .flatMap((names) => names.map((name) => `use${name}`))
    .filter((name) => name !== 'useQuery')
    .join(', ')} } from '@apollo/client/react'`,
  `import { parseDocument } from './document.ts'`,
  `import { useQuery } from './useQuery.ts'`,
  types.content,
  ...[...written.values()].flat(),
]);

// ---- The app's cache: the members of unions and interfaces, and the fields that hold lists of records

const declared = Object.values(schema.getTypeMap()).filter(
  (type) => !type.name.startsWith('__') && !g.isScalarType(type),
);
const abstract = declared.filter(g.isAbstractType);
const namesOf = (list) => list.map(({ name }) => name);
const fieldsOf = (type) => Object.values(type.getFields());
const holdsRecords = ({ type }) =>
  g.isListType(g.getNullableType(type)) && g.isCompositeType(g.getNamedType(type));
const writeMap = (name, types, namesFor) => {
  const entries = types.map((type) => [type.name, namesFor(type)]).filter(([, names]) => names.length);
  return `export const ${name} = ${JSON.stringify(Object.fromEntries(entries), null, 2)}`;
};

/** What a sync sends, field by field: the server refuses a run for one value of another type. */
function inputTypes(type, found = {}) {
  found[type.name] = Object.fromEntries(fieldsOf(type).map((field) => [field.name, String(field.type)]));
  for (const field of fieldsOf(type)) {
    const named = g.getNamedType(field.type);
    if (g.isInputObjectType(named) && !found[named.name]) inputTypes(named, found);
  }
  return found;
}

write('src/api/schema.ts', [
  `export const inputTypes: Record<string, Record<string, string>> = ${JSON.stringify(inputTypes(schema.getType('SyncInput')))}`,
  writeMap('possibleTypes', abstract, (type) => namesOf(schema.getPossibleTypes(type))),
  writeMap('listFields', declared.filter(g.isObjectType), (type) =>
    namesOf(fieldsOf(type).filter(holdsRecords)),
  ),
]);

// ---- The local server: one type per type of the schema, one signature per root field

const scalars = { ID: 'string', String: 'string', Int: 'number', Float: 'number', Boolean: 'boolean' };
const present = (type) =>
  g.isListType(type) ? `Array<${typeOf(type.ofType)}>` : (scalars[type.name] ?? type.name);
const typeOf = (type) => (g.isNonNullType(type) ? present(type.ofType) : `${present(type)} | null`);
const members = (fields) =>
  fields.map(({ name, type }) => `${name}${g.isNonNullType(type) ? '' : '?'}: ${typeOf(type)}`).join('; ');

function declaration(type) {
  if (g.isAbstractType(type)) return namesOf(schema.getPossibleTypes(type)).join(' | ');
  if (g.isEnumType(type))
    return namesOf(type.getValues())
      .map((name) => `'${name}'`)
      .join(' | ');
  // Only a member of a union or an interface has to name its type.
  const isMember = g.isObjectType(type) && abstract.some((each) => schema.isSubType(each, type));
  return `{ ${isMember ? `__typename: '${type.name}'; ` : ''}${members(fieldsOf(type))} }`;
}

function signature({ name, args, type }, isSubscription) {
  const result = typeOf(type);
  const answer = isSubscription ? `AsyncIterable<{ ${name}: ${result} }>` : `${result} | Promise<${result}>`;
  return `  ${name}(args: { ${members(args)} }, context: Context): ${answer}`;
}

const roots = [schema.getQueryType(), schema.getMutationType(), schema.getSubscriptionType()];
write('server/schema.ts', [
  ...declared
    .filter((type) => !roots.includes(type))
    .map((type) => `export type ${type.name} = ${declaration(type)}`),
  'export interface Resolvers<Context> {',
  ...roots.flatMap((type) => fieldsOf(type).map((field) => signature(field, type === roots[2]))),
  '}',
]);
