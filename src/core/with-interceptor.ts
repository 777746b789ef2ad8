import type { FetchBaseQueryError } from '@reduxjs/toolkit/query/react';
import { logEvent } from '@/analytics/log-event';
import type { BaseQuery } from './base-query';

const cut = (text: string, length: number) => (text.length > length ? `${text.slice(0, length)}...` : text);

function toJson(value: unknown): string {
  try {
    return JSON.stringify(value) ?? '';
  } catch {
    return '';
  }
}

/** Analytics refuses texts of more than 100 characters. */
function toParameter(value: unknown): string {
  const text = toJson(value);
  return text.length > 100 ? cut(text, 97) : text;
}

function describeHeaders(headers?: Headers) {
  const described: Record<string, string> = {};
  headers?.forEach((value, header) => {
    const name = header.toLowerCase();
    if (name === 'x-token') described[name] = `***${value.length > 6 ? value.slice(-6) : ''}`;
    else if (name !== 'accept') described[name] = cut(value, 32);
  });
  return described;
}

function describeException(exception: unknown) {
  const message = exception instanceof Error ? exception.message : exception ? toJson(exception) : '';
  return cut(message, 32);
}

/** Reports every call, and turns an exception of the transport into a failure like any other. */
export function withInterceptor(query: BaseQuery): BaseQuery {
  return async (args, api, options) => {
    let result: Awaited<ReturnType<BaseQuery>>;
    try {
      result = await query(args, api, options);
    } catch (exception) {
      logEvent('api_interceptor_error', { error: describeException(exception) });
      return { error: exception as FetchBaseQueryError };
    }

    try {
      const { request, response } = result.meta ?? {};
      const address = request?.url ?? '';
      const query = address.includes('?') ? address.slice(address.indexOf('?') + 1) : '';
      logEvent('api_interceptor', {
        request_url: toParameter(address),
        request_params: toParameter(Object.fromEntries(new URLSearchParams(query))),
        request_method: request?.method ?? '',
        response_status: response ? String(response.status) : '',
        response: toParameter(result.error ?? result.data),
        request_headers: toParameter(describeHeaders(request?.headers)),
      });
    } catch {
      // The log must never change what the caller gets.
    }
    // A failure takes its request along, and whoever writes it to the console would write the token too.
    result.meta?.request.headers.delete('x-token');
    return result;
  };
}
