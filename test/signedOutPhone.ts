// Import it first: a session that nobody ever stored is looked for during three seconds.
import { AppStorage } from '../src/lib/storage/AppStorage';

AppStorage.setBool('TIDERA_SESSION_KEY', false);
