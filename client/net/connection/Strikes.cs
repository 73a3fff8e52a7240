namespace Tessaroon.Client;

/// <summary>Remembers when something went wrong, to tell a single mishap from a series.</summary>
internal sealed class Strikes(int count, float withinSeconds)
{
    private readonly List<float> times = [];

    public bool AreTooMany => times.Count == count && times[^1] - times[0] <= withinSeconds;

    public void Add()
    {
        if (times.Count == count) times.RemoveAt(0);
        times.Add(Time.Real);
    }

    public void Clear() => times.Clear();
}
