namespace Tessaroon.Rules;

/// <summary>Which of the two rewards of a level of the season pass are claimed: the <c>flag</c> of its record.</summary>
[Flags]
public enum PassTracks
{
    None = 0,
    Free = 1,
    Paid = 2,
}
