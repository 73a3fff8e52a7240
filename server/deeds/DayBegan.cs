namespace Tessaroon.Server;

/// <summary>A new <see cref="Calendar"/> day: at midnight while online, else before the next login's data. LastDay is 0 at first.</summary>
public sealed record DayBegan(int Day, int LastDay) : IDeed;
