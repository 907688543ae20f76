import { registerRootComponent } from 'expo';

import { App } from '@/app/App';
import '@/data/dbConfig/database';

registerRootComponent(App);
