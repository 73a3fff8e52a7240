// Tables and the host are process-wide.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
