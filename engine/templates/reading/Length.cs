/*
 * Keeps a share of the parent and a number of units apart, so that lengths can be added and scaled
 * before the parent's size is known. "100%-30" splits at the sign into a share of 1 and -30 units,
 * and plain "24" has a share of 0.
 */
namespace Tessaroon.Engine;

/// <summary>A distance along a side of the parent: "24", "50%" or "100%-30".</summary>
internal readonly record struct Length(float Share, float Units)
{
    public static readonly Length Whole = new(1, 0), Half = new(0.5f, 0);

    public static Length operator +(Length a, Length b) => new(a.Share + b.Share, a.Units + b.Units);

    public static Length operator -(Length a, Length b) => a + b * -1;

    public static Length operator *(Length length, float factor) => new(length.Share * factor, length.Units * factor);

    public static Length Parse(string text) => text.Split('%') switch
    {
        [var share, ""] => new(Numbers.One(share) / 100, 0),
        [var share, var units] => new(Numbers.One(share) / 100, Numbers.One(units)),
        _ => new(0, Numbers.One(text)),
    };
}
