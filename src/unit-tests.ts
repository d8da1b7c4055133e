/** Files run beside each other on all processors: what a test waits for may take more than the usual second. */
vi.setConfig({ testTimeout: 30_000 });
const { waitFor } = vi;
vi.waitFor = (work, options = 25_000) => waitFor(work, options);
