// The engine is one world for the whole process.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
