// The sign-in library's native part is replaced by platform/signInArithmetic.
module.exports = {
  dependencies: { 'amazon-cognito-identity-js': { platforms: { android: null, ios: null } } },
};
