export type Request = PromiseLike<unknown> & { requestId: string };

const quietRequests = new Set<string>();

/**
 * Marks a request that the application makes by itself. Should it fail, we hear of it, but nobody who is busy with
 * something else does.
 */
export function quietly<AnyRequest extends Request>(request: AnyRequest): AnyRequest {
  const { requestId } = request;
  quietRequests.add(requestId);
  request.then(() => quietRequests.delete(requestId));
  return request;
}

export const isMarkedQuiet = (requestId: string) => quietRequests.has(requestId);
