import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';

import { HeadlessCheck } from '@/app/HeadlessCheck';
import '@/data/dbConfig/database';

registerRootComponent(HeadlessCheck);
