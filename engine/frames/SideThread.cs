namespace Tessaroon.Engine;

/// <summary>Starts threads that work beside the frames and do not interrupt them.</summary>
/// <remarks>
/// Linux likes to wake a thread on the core of its waker and to let it go first, even while other cores rest. Under its batch policy
/// a thread has the same share of the time, but waits for its turn. On other systems these are plain threads.
/// </remarks>
public static class SideThread
{
    private const int ThisThread = 0, UsualPolicy = 0, BatchPolicy = 3;

    private delegate int GetScheduler(int thread);

    private delegate int SetScheduler(int thread, int policy, in int priority);

    public static Thread Start(string name, Action work)
    {
        var thread = new Thread(() => Adopt(work.Raise)) { IsBackground = true, Name = name };
        thread.Start();
        return thread;
    }

    /// <summary>Does some work on the calling thread. The threads that a library starts meanwhile become side threads.</summary>
    public static void Adopt(Action work)
    {
        // A policy that the player has chosen for the whole program stays.
        var isUsual = CLibrary.Find<GetScheduler>("sched_getscheduler")?.Invoke(ThisThread) == UsualPolicy;
        var setPolicy = isUsual ? CLibrary.Find<SetScheduler>("sched_setscheduler") : null;
        setPolicy?.Invoke(ThisThread, BatchPolicy, 0);
        try
        {
            work();
        }
        finally
        {
            setPolicy?.Invoke(ThisThread, UsualPolicy, 0);
        }
    }
}
