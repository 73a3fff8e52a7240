namespace Tessaroon.Server;

/// <summary>The two rewards of a level of the pass, with the numbers of the client's <c>flag</c>.</summary>
[Flags]
internal enum Tracks
{
    None = 0,
    Free = 1,
    Paid = 2,
}
