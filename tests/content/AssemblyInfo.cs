// There is one finalizer thread to pause, and one host to step.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
