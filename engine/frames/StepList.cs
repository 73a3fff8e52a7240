namespace Tessaroon.Engine;

/// <summary>The components that take one repeating step, in the order in which they were enabled.</summary>
internal sealed class StepList(Steps step)
{
    private readonly List<(Component Component, int Epoch)> entries = [];

    public void Add(Component component)
    {
        if (component.Has(step)) entries.Add((component, component.RunEpoch));
    }

    /// <summary>Those enabled during the walk wait for the next one; those disabled during it are left out.</summary>
    public void Run()
    {
        Stage.StartNewcomers();
        for (int i = 0, count = entries.Count; i < count; i++)
            if (IsCurrent(entries[i]) && entries[i].Component.HasStarted) entries[i].Component.Run(step);
        entries.RemoveAll(static entry => !IsCurrent(entry));
    }

    public void Clear() => entries.Clear();

    private static bool IsCurrent((Component Component, int Epoch) entry) =>
        entry.Component.IsRunning && entry.Component.RunEpoch == entry.Epoch;
}
