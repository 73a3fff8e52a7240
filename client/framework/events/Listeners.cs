namespace Tessaroon.Client;

/// <summary>The subscribers of one event. Each is listed once, ends with its owner, and may come or go while the event is raised.</summary>
public sealed class Listeners<T> where T : Delegate
{
    // Replaced, never changed, so that raising walks a copy without making one.
    private Entry[] entries = [];

    /// <param name="owner">If none is named, the listener's own object owns it, provided that it is an <see cref="IOwner"/>.</param>
    /// <param name="wrapped">The method that the listener only passes its call on to, and by which it is known.</param>
    public void Add(T listener, IOwner? owner = null, Delegate? wrapped = null)
    {
        Sweep();
        var method = wrapped ?? listener;
        if (Find(method) is null) entries = [.. entries, new(listener, method, (owner ?? method.Target as IOwner)?.PresentLife)];
    }

    public void Remove(Delegate method)
    {
        Find(method)?.IsRemoved = true;
        Sweep();
    }

    [Uncalled]
    public void Clear()
    {
        foreach (var entry in entries) entry.IsRemoved = true;
        entries = [];
    }

    /// <param name="failed">Hears of a listener's exception, and whether its previous call had failed too.</param>
    public void Raise<TState>(TState state, Action<T, TState> call, Action<Exception, TState, bool> failed)
    {
        foreach (var entry in entries)
        {
            if (entry.IsOver)
            {
                if (!entry.IsRemoved) Sweep();
                continue;
            }

            try
            {
                call(entry.Listener, state);
                entry.HasFailed = false;
            }
            catch (Exception exception)
            {
                failed(exception, state, entry.HasFailed);
                entry.HasFailed = true;
            }
        }
    }

    private Entry? Find(Delegate method) => Array.Find(entries, entry => entry.Method.Equals(method));

    private void Sweep()
    {
        var anyOver = false;
        foreach (var entry in entries) anyOver |= entry.IsRemoved = entry.IsOver;
        if (anyOver) entries = Array.FindAll(entries, static entry => !entry.IsRemoved);
    }

    private sealed class Entry(T listener, Delegate method, IOwner? owner)
    {
        public T Listener => listener;
        public Delegate Method => method;
        public bool IsRemoved { get; set; }
        public bool HasFailed { get; set; }
        public bool IsOver => IsRemoved || owner is { IsDestroyed: true };
    }
}
