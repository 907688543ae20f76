// The server's half of the sign-in proof (SRP) as the user pool's client library computes it: the password never travels.
import { createHash, createHmac, getDiffieHellman, randomBytes } from 'node:crypto';

const toInteger = (hex: string) => BigInt(`0x${hex}`);
const sha256 = (...data: (string | Buffer)[]) =>
  data.reduce((hash, part) => hash.update(part), createHash('sha256')).digest('hex');
/**
 * Gives raw bytes where sha256 gives hex, because one result serves as the key of the next call.
 */
const hmac = (key: Buffer, ...data: (string | Buffer)[]) =>
  data.reduce((hash, part) => hash.update(part), createHmac('sha256', key)).digest();

/** The library puts a zero byte before a number whose first bit is set. */
function toBytes(number: bigint): Buffer {
  const hex = number.toString(16);
  const even = hex.length % 2 ? `0${hex}` : hex;
  // A first digit from 8 to f means that the first bit is set: 255 becomes 00ff, 127 stays 7f, and
  // 256 is evened out to 0100.
  return Buffer.from(/^[89a-f]/.test(even) ? `00${even}` : even, 'hex');
}

/**
 * Squares the base for each bit of the exponent and multiplies it in where the bit is 1, so
 * numbers stay near the size of the modulus. For 3 to the 5th modulo 7 the result goes 1, 3, 3, 5
 * while the base goes 3, 2, 4.
 */
function power(base: bigint, exponent: bigint, modulus: bigint): bigint {
  let result = 1n;
  for (base %= modulus; exponent > 0n; exponent >>= 1n) {
    if (exponent & 1n) result = (result * base) % modulus;
    base = (base * base) % modulus;
  }
  return result;
}

/**
 * Both sides must reckon in this same group, or their shared numbers differ.
 */
const PRIME = toInteger(getDiffieHellman('modp15').getPrime('hex'));
const GENERATOR = 2n;
const MULTIPLIER = toInteger(sha256(toBytes(PRIME), toBytes(GENERATOR)));

/**
 * Only challenge goes to the client. accepts keeps the secret, verifier and block of this one
 * attempt in its closure, so the same Proof must be held until the signature comes back.
 */
export interface Proof {
  challenge: { USER_ID_FOR_SRP: string; SRP_B: string; SALT: string; SECRET_BLOCK: string };
  accepts: (signature: string, timestamp: string) => boolean;
}

export function askForProof(poolName: string, userId: string, password: string, clientHex: string): Proof {
  const client = toInteger(clientHex);
  // A multiple of the prime would make the shared number 0 whatever the password is.
  if (client % PRIME === 0n) throw new Error('The client sent a public value that proves nothing.');
  const salt = toInteger(randomBytes(16).toString('hex'));
  const secret = toInteger(randomBytes(32).toString('hex'));
  const block = randomBytes(64);
  const identity = Buffer.from(sha256(`${poolName}${userId}:${password}`), 'hex');
  const verifier = power(GENERATOR, toInteger(sha256(toBytes(salt), identity)), PRIME);
  // The verifier is mixed into the public value; a client that knows the password can work it out
  // from the salt and take it off again.
  const server = (MULTIPLIER * verifier + power(GENERATOR, secret, PRIME)) % PRIME;

  return {
    challenge: {
      USER_ID_FOR_SRP: userId,
      SRP_B: server.toString(16),
      SALT: salt.toString(16),
      SECRET_BLOCK: block.toString('base64'),
    },
    accepts(signature, timestamp) {
      const mix = toInteger(sha256(toBytes(client), toBytes(server)));
      // The client reaches the same number from its own secret and the password hash, so neither
      // side has to send it.
      const shared = power(client * power(verifier, mix, PRIME), secret, PRIME);
      const key = hmac(hmac(toBytes(mix), toBytes(shared)), 'Caldera Derived Key\u0001').subarray(0, 16);
      // Order and spelling of the parts count: the timestamp goes in as the text that was sent,
      // and another notation of the same moment would not match.
      return hmac(key, poolName, userId, block, timestamp).toString('base64') === signature;
    },
  };
}
