using System.Collections.Concurrent;

namespace Tessaroon.Server.Tests;

/// <summary>Dice that roll what a test has loaded, and after that the same numbers in every run.</summary>
public sealed class LoadedDice() : Random(Seed: 1)
{
    private readonly ConcurrentQueue<int> loaded = [];

    /// <summary>The next results of <c>Next(below)</c>, and of <c>Next(least, below)</c> counted from the least.</summary>
    public void Load(params int[] rolls) => Array.ForEach(rolls, loaded.Enqueue);

    public override int Next(int maxValue) => loaded.TryDequeue(out var roll) ? roll % maxValue : base.Next(maxValue);

    public override int Next(int minValue, int maxValue) => minValue + Next(maxValue - minValue);
}
