// The running game is one for the process, so tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
