/**
 * Types two inner modules of the library, with just the members declared here. It adds nothing at
 * run time, so the signatures must match the library's code.
 */
declare module 'amazon-cognito-identity-js/src/AuthenticationHelper' {
  export default class AuthenticationHelper {
    generateRandomSmallA(): import('amazon-cognito-identity-js/src/BigInteger').default;
  }
}

declare module 'amazon-cognito-identity-js/src/BigInteger' {
  export default class BigInteger {
    constructor(digits: string, radix: number);
    toString(radix: number): string;
    modPow(
      exponent: BigInteger,
      modulus: BigInteger,
      callback?: (error: null, result: BigInteger) => void,
    ): BigInteger;
  }
}
