import 'react-native-get-random-values';
import AuthenticationHelper from 'amazon-cognito-identity-js/src/AuthenticationHelper';
import BigInteger from 'amazon-cognito-identity-js/src/BigInteger';

// The client library's own arithmetic takes many seconds on a phone, and its random numbers need a native module
// that is not part of the app. Both are replaced by what the JavaScript engine offers.

const toBigInt = (value: BigInteger) => {
  const hex = value.toString(16);
  return hex.startsWith('-') ? -BigInt(`0x${hex.slice(1)}`) : BigInt(`0x${hex}`);
};

BigInteger.prototype.modPow = function modPow(exponent, modulus, callback) {
  const divisor = toBigInt(modulus);
  const base = ((toBigInt(this) % divisor) + divisor) % divisor;
  let power = BigInt(1);
  for (const bit of exponent.toString(2)) {
    power = (power * power) % divisor;
    if (bit === '1') power = (power * base) % divisor;
  }
  const result = new BigInteger(power.toString(16), 16);
  callback?.(null, result);
  return result;
};

AuthenticationHelper.prototype.generateRandomSmallA = () => {
  const bytes = crypto.getRandomValues(new Uint8Array(32));
  return new BigInteger(Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join(''), 16);
};
