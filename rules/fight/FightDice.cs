namespace Tessaroon.Rules;

/// <summary>The dice of a fight: the same seed gives the same numbers on every machine.</summary>
public sealed class FightDice(int seed)
{
    // A state of 0 would stay 0 for ever.
    private uint state = seed == 0 ? 1 : unchecked((uint)seed);

    public int Below(int limit)
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)(state % (uint)limit);
    }
}
