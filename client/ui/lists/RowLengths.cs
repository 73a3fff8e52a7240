namespace Tessaroon.Client;

/// <summary>Where the rows of a list start. A row that was never shown counts with a guess.</summary>
internal sealed class RowLengths
{
    private readonly List<float> lengths = [];
    private readonly List<double> starts = [0];

    public int Count => lengths.Count;
    public double Total { get; private set; }

    public float this[int index]
    {
        get => lengths[index];
        set
        {
            Total += value - lengths[index];
            lengths[index] = value;
            ForgetStartsAfter(index);
        }
    }

    public void Resize(int count, float guess)
    {
        for (var index = count; index < Count; index++) Total -= lengths[index];
        if (count < Count) lengths.RemoveRange(count, Count - count);
        Total += (double)guess * (count - Count);
        while (Count < count) lengths.Add(guess);
        starts.EnsureCapacity(count + 1);
        ForgetStartsAfter(count);
    }

    public float StartOf(int index)
    {
        while (starts.Count <= index) starts.Add(starts[^1] + lengths[starts.Count - 1]);
        return (float)starts[index];
    }

    /// <summary>The row that covers a position, or the nearest one.</summary>
    public int IndexAt(float position)
    {
        StartOf(Count);
        var found = starts.BinarySearch(position);
        return Math.Clamp(found < 0 ? ~found - 1 : found, 0, Count - 1);
    }

    private void ForgetStartsAfter(int index)
    {
        if (starts.Count > index + 1) starts.RemoveRange(index + 1, starts.Count - index - 1);
    }
}
