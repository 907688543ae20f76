/*
 * Plays a user pool: it signs members in by a password proof, and issues, refreshes and revokes
 * their tokens. A sign-in takes two calls, `InitiateAuth` for the challenge and
 * `RespondToAuthChallenge` for the proof, joined by the secret block under which `proofs` keeps
 * the open challenge. Tokens carry their session in signed claims, so sessions aren't stored; only
 * the revoked ones and the current round are held in memory. `read` checks each token against
 * both, for the operations here as well as for `whoHas`.
 */
import { createHmac, randomUUID } from 'node:crypto';

import { askForProof, type Proof } from './passwordProof';
import { SAMPLE_MEMBERS, SAMPLE_PASSWORD, type SampleMember } from './sample/members';
import type { Answer, Service } from './service';

type Parameters = Record<string, string>;
interface Input {
  AuthFlow: string;
  AuthParameters: Parameters;
  ChallengeResponses: Parameters;
  Token: string;
}

/** One sign-in. The client library revokes only tokens that hold `origin_jti`; `revokeAll` begins a new round. */
interface Session {
  sub: string;
  origin_jti: string;
  round: number;
}

/** A token that was still valid when the app sent it may expire on its way, as a busy machine is slow. */
const LEEWAY_MS = { access: 60_000, refresh: 0 };

const refuse = (message: string, type = 'NotAuthorizedException'): Answer => ({
  status: 400,
  body: { __type: type, message },
});

export function createUserPool(poolId: string, firstTokenSeconds: number, now: () => number) {
  const proofs = new Map<string, { member: SampleMember; proof: Proof }>();
  const revoked = new Set<string>();
  let round = 0;

  // The key is fixed, so that members stay signed in when the stand-in starts again.
  const signature = (text: string) => createHmac('sha256', poolId).update(text).digest('base64url');

  // Makes a token of three base64url parts: header, claims and signature. Times in the claims are
  // whole seconds, while `now` gives milliseconds. The random `jti` keeps two tokens of the same
  // second apart.
  function sign(session: Session, use: 'access' | 'refresh', seconds: number): string {
    const iat = Math.floor(now() / 1000);
    const claims = { ...session, token_use: use, jti: randomUUID(), iat, exp: iat + seconds };
    const text = [{ alg: 'HS256' }, claims]
      .map((part) => Buffer.from(JSON.stringify(part)).toString('base64url'))
      .join('.');
    return `${text}.${signature(text)}`;
  }

  function read(token: string, use: 'access' | 'refresh'): Session | undefined {
    const [header, payload = '', signed] = token.split('.');
    // The signature is checked before the claims are parsed. Text that isn't a token, even an
    // empty one, therefore ends here with undefined and doesn't make `JSON.parse` throw.
    if (signature(`${header}.${payload}`) !== signed) return undefined;
    const claims = JSON.parse(Buffer.from(payload, 'base64url').toString());
    // With an `exp` of 1000, a refresh token is valid before 1,000,000 ms and an access token
    // before 1,060,000 ms. The check of `token_use` keeps one kind from serving as the other.
    const valid = claims.token_use === use && claims.exp * 1000 + LEEWAY_MS[use] > now();
    const { sub, origin_jti } = claims;
    // Only the session's own fields are returned, so the times and the `jti` of the old token
    // don't get into a new one made from it.
    return valid && claims.round === round && !revoked.has(origin_jti)
      ? { sub, origin_jti, round }
      : undefined;
  }

  function tokens(session: Session, seconds: number) {
    const token = sign(session, 'access', seconds);
    return { AccessToken: token, IdToken: token, ExpiresIn: seconds, TokenType: 'Bearer' };
  }

  const operations: Record<string, (input: Input) => Answer> = {
    InitiateAuth({ AuthFlow, AuthParameters: { REFRESH_TOKEN = '', USERNAME, SRP_A = '' } }) {
      if (AuthFlow === 'REFRESH_TOKEN_AUTH') {
        const session = read(REFRESH_TOKEN, 'refresh');
        if (!session) return refuse('Refresh Token has been revoked');
        // The new access token keeps the `origin_jti` of the refresh token, so revoking that one
        // ends this one too. No new refresh token is sent.
        return { body: { AuthenticationResult: tokens(session, 3600) } };
      }
      const member = SAMPLE_MEMBERS.find(({ id, email }) => id === USERNAME || email === USERNAME);
      if (!member) return refuse('Incorrect username or password.');
      // The proof is made with the member's id, also when the email was sent as the name. The part
      // of the pool's id after "_" goes in as well: "us-east-2_standin" gives "standin".
      const proof = askForProof(poolId.split('_')[1] ?? '', member.id, SAMPLE_PASSWORD, SRP_A);
      proofs.set(proof.challenge.SECRET_BLOCK, { member, proof });
      return { body: { ChallengeName: 'PASSWORD_VERIFIER', ChallengeParameters: proof.challenge } };
    },
    RespondToAuthChallenge({ ChallengeResponses: answer }) {
      const block = answer.PASSWORD_CLAIM_SECRET_BLOCK ?? '';
      const asked = proofs.get(block);
      // Removed before the check, so a challenge can be answered only once, rightly or wrongly. An
      // unknown block is refused with the same message as a wrong proof.
      proofs.delete(block);
      if (!asked?.proof.accepts(answer.PASSWORD_CLAIM_SIGNATURE ?? '', answer.TIMESTAMP ?? ''))
        return refuse('Incorrect username or password.');
      const session = { sub: asked.member.id, origin_jti: randomUUID(), round };
      const RefreshToken = sign(session, 'refresh', 10 * 365 * 24 * 3600);
      // Only this first access token lasts `firstTokenSeconds`; a short time here makes the app
      // refresh early.
      return { body: { AuthenticationResult: { ...tokens(session, firstTokenSeconds), RefreshToken } } };
    },
    RevokeToken({ Token }) {
      const session = read(Token, 'refresh');
      // A token that can't be read, or isn't a refresh token, changes nothing and still gets the
      // empty answer.
      if (session) revoked.add(session.origin_jti);
      return { body: {} };
    },
  };

  const service: Service = ({ path, headers, body }) => {
    // The operation is what follows the last dot of the header. Without the header the name is
    // "undefined", which no operation has, and the call is left to other services.
    const name = String(headers['x-amz-target']).split('.').pop() ?? '';
    const operation = path === '/user-pool' ? operations[name] : undefined;
    return (
      operation && {
        name,
        answer: () => operation(JSON.parse(body.toString())),
        refuse: (code) => refuse(code, code),
      }
    );
  };

  return {
    service,
    /** The member whose access token this is. */
    whoHas(token: string): SampleMember | undefined {
      const session = read(token, 'access');
      // Without a valid session the id sought is undefined, which no member has, so the result is
      // undefined.
      return SAMPLE_MEMBERS.find(({ id }) => id === session?.sub);
    },
    /** Ends every session, as a change of the password does. */
    revokeAll() {
      // Tokens hold the round in which their session began, so `read` now refuses all earlier
      // ones, access and refresh alike.
      round++;
    },
  };
}
