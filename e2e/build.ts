import { buildApp } from '../practice/buildApp';

/** Runs once before all journeys; the workers find the folder in the environment. */
export default function build(): void {
  process.env.APP_FOLDER = buildApp();
}
