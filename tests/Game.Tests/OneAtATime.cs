// The engine's state is static, as there is one game in a process: tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
