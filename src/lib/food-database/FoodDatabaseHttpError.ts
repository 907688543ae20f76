/** The food database has refused a request, or could not be reached; then there is no status. */
export class FoodDatabaseHttpError extends Error {
  override name = 'FoodDatabaseHttpError';

  constructor(
    message: string,
    readonly status?: number,
    readonly isTimeout = false,
  ) {
    super(message);
  }
}
