namespace Tessaroon.Client;

/// <summary>The time of one player in the game. It owns the timers and subscriptions that must not outlive that player.</summary>
public sealed class Session : Singleton<Session>
{
    /// <summary>Tells every <see cref="ISessionState"/> and begins a new session.</summary>
    public static void End()
    {
        Clear();
        foreach (var state in Singletons.FindAll<ISessionState>().Union(Stage.FindAll<ISessionState>()))
            Guarded.Raise(state.OnSessionEnded);
    }
}
