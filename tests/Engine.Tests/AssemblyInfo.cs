// Every test has a world of its own, but there is one present world.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
