type Issue = { code: string; path: (string | number)[]; message: string };

const isIssue = (value: unknown) =>
  typeof value === 'object' && value !== null && 'code' in value && 'path' in value && 'message' in value;

/** Gives the text back when it is a schema validator's list of issues. */
export function detectSchemaIssues(text?: string): string | undefined {
  try {
    const issues: unknown = JSON.parse(text ?? '');
    return Array.isArray(issues) && issues.length > 0 && issues.every(isIssue) ? text : undefined;
  } catch {
    return undefined;
  }
}

const formatPath = (path: Issue['path']) =>
  path
    .map((step, index) => (typeof step === 'number' ? `[${step}]` : index === 0 ? step : `.${step}`))
    .join('');

export function formatSchemaIssues(text: string): string {
  try {
    const issues: Issue[] = JSON.parse(text);
    const parts = issues.map(({ path, message }) => `${formatPath(path)}: ${message}`);
    return `Schema Validation Error - ${parts.join(', ')}`;
  } catch {
    return text;
  }
}
