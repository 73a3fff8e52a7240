namespace Tessaroon.Client.Tests;

public sealed class ThreadTests : ClientTest
{
    [Fact]
    public void Pool_actions_run_three_at_a_time_without_holding_up_the_caller()
    {
        using var gate = new ManualResetEventSlim();
        var begun = 0;
        var tasks = Enumerable.Range(0, 5).Select(_ => ThreadRun.RunAsync(() =>
        {
            Interlocked.Increment(ref begun);
            gate.Wait();
        })).ToArray();
        Host.StepUntil(() => begun >= ThreadRun.maxThreads);

        // Time for a fourth, which must not begin.
        Thread.Sleep(100);
        Assert.Equal(ThreadRun.maxThreads, begun);
        gate.Set();
        Host.StepUntil(() => tasks.All(task => task.IsCompleted));
    }

    [Fact]
    public void A_background_worker_outlives_a_failure_and_hands_over_to_the_main_thread()
    {
        using var worker = new BackgroundTasks();
        var answeredOn = 0;
        worker.Add(() => throw new InvalidOperationException("broken"));
        worker.Add(() => ThreadRun.QueueOnMainThread(_ => answeredOn = Environment.CurrentManagedThreadId, null, 0.1f));
        Host.StepUntil(() => answeredOn != 0);
        Assert.Equal(Environment.CurrentManagedThreadId, answeredOn);
        Assert.Single(TakeErrors());
    }
}
