namespace Tessaroon.Client;

/// <summary>Collects actions on the main thread to run them in one go.</summary>
public sealed class ThreadMainFuns : Singleton<ThreadMainFuns>
{
    private readonly Queue<Action> abilities = [];

    public void AddAbilityFun(Action action) => abilities.Enqueue(action);

    /// <summary>Also runs those that are added meanwhile.</summary>
    public void RunAbilityFun()
    {
        while (abilities.TryDequeue(out var action)) EventHelper.Do(action);
    }
}
