namespace Tessaroon.Server;

/// <summary>The player has looked at what a badge of the client counts, so it is new no longer.</summary>
public sealed record BadgeCleared(int Badge) : IDeed
{
    /// <summary>The client's numbers. That of the bag also stands for troops.</summary>
    public const int Bag = 201, Artifacts = 212, Guests = 311, Heroes = 341;
}
