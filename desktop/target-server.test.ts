import { expect, test } from 'vitest';
import { policyFor, siteOrigin } from './target-server';

const policy = "default-src 'self'; media-src 'self' https:; connect-src 'self' https:; img-src *";

test('the policy names a server on the developer’s machine, and no other', () => {
  expect(policyFor(policy, 'https://learn.example')).toBe(policy);
  expect(policyFor(policy, 'http://localhost:4173')).toBe(
    "default-src 'self'; media-src 'self' https: http://localhost:4173; connect-src 'self' https: http://localhost:4173; img-src *",
  );
});

test('the program is built for a server that it reaches safely', () => {
  expect(siteOrigin('https://learn.example/')).toBe('https://learn.example');
  expect(siteOrigin('http://127.0.0.1:4173')).toBe('http://127.0.0.1:4173');
  expect(() => siteOrigin('http://learn.example')).toThrow('https');
  expect(() => siteOrigin('ftp://localhost')).toThrow('https');
});
