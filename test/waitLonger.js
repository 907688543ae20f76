import { configure } from '@testing-library/react-native';

// What a phone shows at once can take seconds on a busy machine.
configure({ asyncUtilTimeout: 10_000 });
