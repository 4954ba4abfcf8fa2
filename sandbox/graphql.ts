/*
 * Answers GraphQL requests from the sandbox's world. A request is read, recorded and checked for
 * faults in its input; then a planned change from the control may delay it, break it or answer in
 * its place. What gets through is carried out against the world, and its envelope is cut down to
 * the selected fields. Refusals travel inside the envelope, under an HTTP status of 200.
 */
import type { IncomingHttpHeaders, IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout } from 'node:timers/promises';
import { readDocument } from './answering';
import type { createControl } from './control';
import { bodyOf, send } from './http';
import { inputFaults } from './inputs';
import { loosely } from './loosely';
import {
  Envelope,
  type Input,
  type MembersQuestion,
  type Operation,
  operations,
} from './operations';
import type { World } from './world';
import { serveTenant } from './world/phones';
import { Refusal } from './world/refusal';

const trace = {
  appPlatform: '1',
  traceId: 'sandbox-trace',
  appVersion: '1',
  ipAddress: '127.0.0.1',
};
/**
 * The base of each envelope; keys spread after it replace its own.
 */
const accepted = { status: 200, statusCode: 'SUCCESS', message: '', trace };
/**
 * The 401 is part of the envelope only; the HTTP response itself still says 200.
 */
const sessionOver = { ...accepted, status: 401, statusCode: 'invalid_token_or_device_id' };

/**
 * Runs one operation for whoever the token belongs to and wraps its outcome in an envelope.
 */
function carryOut(
  { asker, answer }: Operation,
  input: Input,
  headers: IncomingHttpHeaders,
  world: World,
) {
  const { token = '', 'device-token': deviceToken } = headers;
  // An expired session counts as none, even while it is still in the list.
  const session = world.sessions.find((open) => open.token === token && open.to > Date.now());
  if (session && deviceToken) session.deviceToken = String(deviceToken);
  // Operations open to anyone work without a token, but one that is sent has to be valid.
  const needsSession = asker === 'member' || (asker === 'anyone' && token);
  if (needsSession && !session) return sessionOver;
  try {
    // The cast hides that session and member can be undefined, as when an operation is asked
    // without a token.
    const result = answer({ input, world, session, member: session?.member } as MembersQuestion);
    // An Envelope puts its members beside the status fields; any other value goes under result.
    return result instanceof Envelope
      ? { ...accepted, ...result.members }
      : { ...accepted, result };
  } catch (error) {
    // Only a Refusal is an answer. Other errors go on to the caller, so that faults in the sandbox
    // don't pass for one.
    if (!(error instanceof Refusal)) throw error;
    const { statusCode, message, more } = error;
    return { ...accepted, statusCode, message, clientMessage: message, ...more };
  }
}

/** The platform's API: every answer holds exactly what the document selects. */
export async function answerGraphQL(
  { world, control }: { world: World; control: ReturnType<typeof createControl> },
  request: IncomingMessage,
  response: ServerResponse,
) {
  const { query, variables } = JSON.parse(await bodyOf(request));
  const { operation, reply } = readDocument(query);
  // Recorded before the checks, so requests with faulty input or an unknown operation are on
  // record too.
  control.record({ operation, variables, headers: request.headers, at: Date.now() });

  const input = variables?.input ?? {};
  const faults = inputFaults(operation, input);
  if (faults.length)
    return send(response, 200, { errors: [{ message: `${operation}: ${faults.join(', ')}` }] });

  // The steps below run in order, so one request can be delayed, then held, then dropped. Those
  // that end it here leave the operation undone.
  const change = control.next(operation);
  // Without a reference, the timer doesn't keep the process alive by itself.
  if (change.delayMs) await setTimeout(change.delayMs, undefined, { ref: false });
  if (change.heldAs) await control.holds.keep(change.heldAs, response);
  if (change.drop === 'before') return request.socket.destroy();
  if (change.status) return send(response, change.status, '');
  // Compared with undefined, so that an empty text is sent as well.
  if (change.text !== undefined) return send(response, 200, change.text);
  // Comes before the lookup, so even an operation that the sandbox doesn't know can be given an
  // answer.
  if (change.answer) return send(response, 200, reply({ ...accepted, ...change.answer }));

  const known = operations.get(operation);
  if (!known) {
    const message = `The sandbox doesn't know the operation "${operation}"`;
    return send(response, 200, { errors: [{ message }] });
  }
  serveTenant(world, String(request.headers['x-tenant'] ?? world.tenant));
  // Carried out before the 'after' drop is considered: the world has changed although the caller
  // gets a broken answer.
  const envelope = carryOut(known, input, request.headers, world);
  // Cut within the answer: where none of it has come, browsers send a request again by themselves.
  if (change.drop === 'after') return response.write('{', () => request.socket.destroy());
  return send(response, 200, loosely(operation, query, reply(envelope)));
}
