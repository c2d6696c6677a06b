import { Refusal } from './answers';

/** One request of the app, as the platform saw it. */
export type Entry = {
  method: string;
  /** Path and query. */
  address: string;
  status: number;
  /**
   * - `deviates`: not in the form that the platform knows. It refuses what it cannot overlook.
   * - `refused`: a proper request that is not allowed now.
   * - `unknown`: there is no such endpoint.
   */
  verdict: 'ok' | 'deviates' | 'refused' | 'unknown';
  findings: string[];
  body?: unknown;
};

const SECRET = /password|token|assertion|otp|recovery_code/i;
const withoutSecrets = (name: string, value: unknown) =>
  typeof value === 'string' && SECRET.test(name) ? `(${value.length} characters)` : value;

export function createLog() {
  const entries: Entry[] = [];
  const listeners = new Set<(entry: Entry) => void>();
  const add = (entry: Entry) => {
    entries.push(entry);
    for (const listener of listeners) listener(entry);
  };

  return {
    entries,
    add,
    onEntry: (listener: (entry: Entry) => void) => void listeners.add(listener),

    /** Notes a request and how it ends. */
    async follow({ method, url }: Request, answer: (entry: Entry) => Promise<Response>) {
      const { pathname, search } = new URL(url);
      const entry: Entry = { method, address: pathname + search, status: 0, verdict: 'ok', findings: [] };
      try {
        const response = await answer(entry);
        entry.status = response.status;
        return response;
      } catch (error) {
        entry.status = error instanceof Refusal ? error.status : 500;
        if (entry.verdict === 'ok') entry.verdict = 'refused';
        throw error;
      } finally {
        if (entry.findings.length) entry.verdict = 'deviates';
        if (entry.body) entry.body = JSON.parse(JSON.stringify(entry.body, withoutSecrets));
        add(entry);
      }
    },
  };
}

export const isFaulty = ({ verdict }: Entry) => verdict === 'deviates' || verdict === 'unknown';

export const describeEntry = ({ method, address, status, verdict, findings }: Entry) =>
  [`${method} ${address}: ${status}, ${verdict}`, ...findings].join('\n    ');
