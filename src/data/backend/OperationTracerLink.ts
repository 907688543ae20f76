/*
 * Times GraphQL operations as they pass through the Apollo link chain, handing each result on
 * unchanged.
 */
import { ApolloLink, type NextLink, type Operation } from '@apollo/client/core';

import { logger } from '@/lib/instrumentation/logger';

/** Logs how long each operation takes, and how long ago the one before of that name began. */
export class OperationTracerLink extends ApolloLink {
  private readonly operationTimeMap = new Map<string, number>();

  override request(operation: Operation, forward: NextLink) {
    const name = operation.operationName;
    const start = performance.now();
    const last = this.operationTimeMap.get(name);
    const timeSinceLast = last === undefined ? null : start - last;
    // Set before forwarding, so an operation of the same name that starts meanwhile measures from
    // this one. Starts at 1000 and 1400 ms give 400, however long the first takes; the first of a
    // name gives null.
    this.operationTimeMap.set(name, start);
    return forward(operation).map((result) => {
      logger.info(`[OperationTracerLink] [${name}] Operation Request Returned`, {
        logType: 'apollo-tracer',
        operation: name,
        duration: performance.now() - start,
        timeSinceLast,
      });
      return result;
    });
  }
}
