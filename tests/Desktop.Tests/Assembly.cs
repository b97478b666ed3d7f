// The engine's world lives as long as the process, so tests take turns in it; ./test runs several processes side by side.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
