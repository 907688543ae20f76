/*
 * Starts the program on the port from STAND_IN_PORT, or on 4000 when that is not set.
 */
import { startStandIn } from './startStandIn';

void startStandIn({ port: Number(process.env.STAND_IN_PORT ?? 4000), file: '.stand-in/world.json' });
