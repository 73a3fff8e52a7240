namespace Tessaroon.Benchmarks;

/// <summary>What a player has at the end of a visit, and how many fights for something new the visit has won and lost.</summary>
/// <param name="Next">The level that the road leads to; 0 at its end.</param>
/// <param name="Waits">What keeps the player from the next level, and the builder from the City Hall.</param>
internal sealed record MonthVisit(
    int Day,
    int Hall,
    int Next,
    int Power,
    int Asked,
    long Bread,
    long BreadRoom,
    long Iron,
    long IronRoom,
    long Gems,
    int Won,
    int Lost,
    string Waits);
