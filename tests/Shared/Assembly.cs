// The engine has one main thread and one host a process, so tests run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
