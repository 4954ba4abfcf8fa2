import { readdirSync } from 'node:fs';
import { Kind, parse, type FieldNode, type SelectionNode } from 'graphql';
import type { InputFields } from '../inputFields';
import { invoke } from '../invoke';
import { instanceOfQueryGraphQL, type Entry, type IQueryGraphQL } from '../registry';
import * as offered from '..';
import { ChatGQL, QuorraGQL, ScanQrGQL, WalletGQL } from '.';
import { PaymentProductGQL } from './paymentProduct';

type Table = { [key: string]: Entry | Table };

const isEntry = (member: Entry | Table): member is Entry => typeof member.name === 'string';

const entriesOf = (table: Table, path: string): [string, Entry][] =>
  Object.entries(table).flatMap(([key, member]): [string, Entry][] =>
    isEntry(member) ? [[`${path}.${key}`, member]] : entriesOf(member, `${path}.${key}`),
  );

const registriesIn = (module: object) =>
  Object.entries(module as Record<string, Table>).filter(([name]) => name.endsWith('GQL'));

const everyRegistry = readdirSync(__dirname)
  .filter((file) => /^\w+\.ts$/.test(file) && file !== 'index.ts')
  .flatMap((file) => registriesIn(require(`./${file}`)));

const textOf = (entry: Entry) => (instanceOfQueryGraphQL(entry) ? entry.query : entry.mutate);

const isField = (node: SelectionNode): node is FieldNode => node.kind === Kind.FIELD;
const fieldsOf = (field: FieldNode) => (field.selectionSet?.selections ?? []).filter(isField);
const namesIn = (field: FieldNode): string[] =>
  fieldsOf(field).flatMap((inner) => [inner.name.value, ...namesIn(inner)]);

const credentials =
  /^(pin|newPin|walletPin|password|cvv|otp|otpCode|securityCode|securityAnswer)$/i;

// The first is a question that has to reach the server every time; nobody asks the second.
const questionsAmongMutations = ['AuthenticationGQL.GetKYCStatusMutation'];
const withoutStatus = ['StartupGQL.getLocalizationByTenant'];

function faultsOf([path, entry]: [string, Entry]): string[] {
  const [operation, ...others] = parse(textOf(entry)).definitions;
  if (operation?.kind !== Kind.OPERATION_DEFINITION || others.length)
    return [`${path} is not one operation`];
  const [root, ...otherRoots] = operation.selectionSet.selections.filter(isField);
  if (root?.name.value !== entry.name || otherRoots.length)
    return [`${path} doesn't ask for ${entry.name} alone`];

  const declared = operation.variableDefinitions?.map(({ variable }) => variable.name.value);
  const passed = root.arguments?.map(({ name, value }) =>
    value.kind === Kind.VARIABLE ? `${name.value}: ${value.name.value}` : name.value,
  );
  const selected = fieldsOf(root).map(({ name }) => name.value);
  const isQuestion = instanceOfQueryGraphQL(entry) || questionsAmongMutations.includes(path);
  const faults = {
    'has another keyword than its road': (operation.operation === 'query') !== isQuestion,
    'declares more than $input': !['', 'input'].includes(String(declared)),
    "doesn't pass what it declares": String(passed) !== (declared?.length ? 'input: input' : ''),
    "can't be judged":
      !withoutStatus.includes(path) &&
      !['status', 'statusCode'].every((name) => selected.includes(name)),
    'asks for a credential': namesIn(root).some((name) => credentials.test(name)),
  };
  return Object.entries(faults).flatMap(([fault, isFound]) => (isFound ? `${path} ${fault}` : []));
}

it.each(everyRegistry)('%s holds sound documents, each of them once', (name, registry) => {
  const entries = entriesOf(registry, name);
  expect(entries.flatMap(faultsOf)).toEqual([]);

  const documents = [...new Set(entries.map(([, entry]) => entry))].map(textOf);
  expect(documents.filter((text, index) => documents.indexOf(text) !== index)).toEqual([]);
});

it('offers every registry', () => {
  const names = (registries: [string, Table][]) => registries.map(([name]) => name).sort();
  expect(names(registriesIn(offered))).toEqual(names(everyRegistry));
});

it('gives an input type the same fields in every operation that takes it', () => {
  const fieldsOfType = new Map<string, InputFields>();
  for (const [, entry] of everyRegistry.flatMap(([name, registry]) => entriesOf(registry, name))) {
    const type = /\$input: (\w+)/.exec(textOf(entry))?.[1];
    if (!type || !entry.inputFields) continue;
    expect([type, entry.inputFields]).toEqual([type, fieldsOfType.get(type) ?? entry.inputFields]);
    fieldsOfType.set(type, entry.inputFields);
  }
});

describe('what writes or must be current though it travels as a query', () => {
  const { fetch } = globalThis;
  afterEach(() => void (globalThis.fetch = fetch));

  it.each<[string, IQueryGraphQL, number]>([
    ['adding a bank account', WalletGQL.CreateBankAccountQuery, 2],
    ['the check before a donation', QuorraGQL.VerificationProjectForDonate, 2],
    ['the check of a cart', PaymentProductGQL.validateCartVersionForUser, 2],
    ['the check of a coupon', ScanQrGQL.checkApplyCouponForUserQuery, 2],
    ['a chat token', ChatGQL.GetChatToken, 2],
    ['an ordinary question', WalletGQL.IssueCardCheck, 1],
  ])('%s', async (_, entry, requests) => {
    const accepted = { data: { [entry.name]: { status: 200, statusCode: 'SUCCESS' } } };
    const server = jest.fn(async () => new Response(JSON.stringify(accepted)));
    globalThis.fetch = server;
    const asked = entry as IQueryGraphQL<unknown, object>;
    await invoke(asked, { id: 1 });
    await invoke(asked, { id: 1 });
    expect(server).toHaveBeenCalledTimes(requests);
  });
});
