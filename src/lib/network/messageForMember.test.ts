/*
 * Runs failures of many origins through `messageForMember` and expects either words fit for a
 * member or `undefined`. Technical failures may show a refusal's message but not their own.
 */
import { ApolloError } from '@apollo/client';

import { messageForMember } from './messageForMember';

/**
 * The name ends in "Error", so the outer message is held back and the copy inside `errors`
 * decides.
 */
const refused = (message: string, code?: string) => ({
  name: 'BackendError',
  message,
  response: { errors: [{ message, extensions: { code } }] },
});

// "NOT_FOUND" fails for want of a space between words. "NotAuthorizedException" does not end in
// "Error", so its own message passes. An empty message becomes `undefined`.
test.each([
  ['a status', { name: 'BackendError', message: 'Backend error (Code: 502)' }, undefined],
  ['a lost connection', new TypeError('Network request failed'), undefined],
  [
    'a status that the cache client met',
    new ApolloError({ networkError: new Error('Response not successful: Received status code 502') }),
    undefined,
  ],
  [
    'the phone',
    Object.assign(new Error('Call to function "takePicture" has been rejected'), { code: 'ERR_CAMERA' }),
    undefined,
  ],
  ['a code', refused('NOT_FOUND', 'NOT_FOUND'), undefined],
  [
    'a breakdown',
    refused("Cannot read properties of undefined (reading 'id')", 'INTERNAL_SERVER_ERROR'),
    undefined,
  ],
  ['a refusal in words', refused('This name is taken.'), 'This name is taken.'],
  [
    'a refusal in words, from the cache client',
    new ApolloError({ graphQLErrors: [{ message: 'This name is taken.' }] }),
    'This name is taken.',
  ],
  [
    'the sign-in service',
    { name: 'NotAuthorizedException', message: 'Incorrect username or password.' },
    'Incorrect username or password.',
  ],
  ['the app itself', new Error('Please reset your password first.'), 'Please reset your password first.'],
  ['nothing', new Error(), undefined],
])('of %s the member reads what was written for them', (_, error, message) => {
  expect(messageForMember(error)).toBe(message);
});
