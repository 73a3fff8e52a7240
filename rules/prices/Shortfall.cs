namespace Tessaroon.Rules;

/// <summary>Buying what is missing.</summary>
public static class Shortfall
{
    /// <summary>The gems for a missing amount: between two steps by their line, rounded up; beyond the last, that step again.</summary>
    /// <returns>
    /// -1 where the steps do not ascend from above 0. Without any, what is missing costs more than anybody has, so that it is not free.
    /// </returns>
    public static int Gems(long amount, IReadOnlyList<PriceStep> steps)
    {
        if (amount < 1) return 0;
        if (steps is not [var first, ..]) return int.MaxValue;
        if (amount <= first.Amount) return first.Gems;
        if (steps[^1] is { Amount: > 0 } last && amount > last.Amount)
            return int.CreateSaturating((Int128)last.Gems * (amount / last.Amount) + Gems(amount % last.Amount, steps));

        foreach (var (below, above) in steps.Zip(steps.Skip(1)))
        {
            if (amount < below.Amount || amount > above.Amount) continue;
            var rise = (double)(amount - below.Amount) * (above.Gems - below.Gems) / (above.Amount - below.Amount);
            return (int)Math.Ceiling(rise + below.Gems);
        }

        return -1;
    }
}
