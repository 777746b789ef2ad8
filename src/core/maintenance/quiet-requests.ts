export type Request = PromiseLike<{ data?: unknown; error?: unknown }> & { requestId: string };

const quietRequests = new Map<string, () => boolean>();

/**
 * Marks a request that the application makes by itself. Should it fail, we hear of it, but nobody who is busy with
 * something else does. `isQuiet` is asked when it has failed.
 */
export function quietly<AnyRequest extends Request>(request: AnyRequest, isQuiet = () => true): AnyRequest {
  const { requestId } = request;
  quietRequests.set(requestId, isQuiet);
  request.then(() => quietRequests.delete(requestId));
  return request;
}

/** Whether the application makes it by itself: no page asked for it, whether or not the user hears of its failure. */
export const isOfNoPage = (requestId: string) => quietRequests.has(requestId);

export const isMarkedQuiet = (requestId: string) => quietRequests.get(requestId)?.() ?? false;
