import { ApiWrapper } from '../ApiWrapper';

/** Puts a test's own operations in the place of the service's. */
export const playApi = (operations: object | undefined) =>
  jest.spyOn(ApiWrapper, 'Api', 'get').mockReturnValue(operations as never);
