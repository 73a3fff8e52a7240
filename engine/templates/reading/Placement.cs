/*
 * Gathers what templates say about a rectangle and turns it into one call of Transform.Place. Add
 * reads the attributes of an element into an extent for each axis and lays these over what earlier
 * calls left, so the later call wins. Apply resolves both extents, falling back on the natural
 * size and pivot, and turns y around, since templates count downwards and the transform upwards.
 */
namespace Tessaroon.Engine;

/// <summary>A rectangle as templates tell it, from the top left and with y downwards, and its way into a transform.</summary>
internal sealed class Placement
{
    public static readonly string[] Words =
        ["box", "fill", "at", "size", "left", "top", "right", "bottom", "width", "height", "x", "y", "pivot"];

    private Extent across, down;
    private Vector2? pivot;

    public bool IsSaid => across != default || down != default || pivot is not null;
    public bool LacksSize => across.LacksSize || down.LacksSize;

    /// <summary>Lays the attributes of one element over what has been said so far.</summary>
    public void Add(IEnumerable<Setting> settings, Place place)
    {
        // Both start empty for each element, so that the check for saying too much judges this
        // element alone and not what a piece said before it.
        Extent x = default, y = default;
        foreach (var setting in settings) setting.Place.Guard(() => Read(setting.Name, setting.Value, ref x, ref y));
        if (x.IsOverdone) place.Report("The rectangle says too much: give two of left, right and width, or a point and width");
        if (y.IsOverdone) place.Report("The rectangle says too much: give two of top, bottom and height, or a point and height");
        // An overdone extent is reported but still used. Resolve then prefers two edges to a size,
        // and the left or top edge to a point.
        across = x.Over(across);
        down = y.Over(down);
    }

    /// <param name="natural">The size and the pivot where none are said.</param>
    public void Apply(Transform transform, (Vector2 Size, Vector2 Pivot) natural)
    {
        var point = pivot ?? natural.Pivot;
        var (left, right) = across.Resolve(natural.Size.X, point.X);
        var (top, bottom) = down.Resolve(natural.Size.Y, 1 - point.Y);
        // With left 10, top 20, width 100, height 50 and the pivot in the middle, min is (10, -70)
        // and max (110, -20). Both anchors are (0, 1), the position is (60, -45) and the size
        // (100, 50).
        Vector2 min = new(left.Units, -bottom.Units), max = new(right.Units, -top.Units);
        transform.Place(new(left.Share, 1 - bottom.Share), new(right.Share, 1 - top.Share), point, min + (max - min) * point, max - min);
    }

    private static Length[] Lengths(string text, int count) => Array.ConvertAll(Numbers.Spread(text, count), Length.Parse);

    private void Read(string name, string text, ref Extent x, ref Extent y)
    {
        switch (name)
        {
            case "box" when Numbers.Words(text).Length != 4: throw new ContentError($"'{text}' should be 4 numbers: x, y, width, height");
            // "is var" matches whatever it is given and only names the parsed lengths, so the
            // count has to be checked in the case before.
            case "box" when Lengths(text, 4) is var box:
            {
                x.Before = box[0];
                y.Before = box[1];
                x.Size = box[2];
                y.Size = box[3];
            } break;
            case "fill" when Lengths(text, 4) is var gap:
            {
                x.Before = gap[0];
                y.Before = gap[1];
                x.After = gap[2];
                y.After = gap[3];
            } break;
            case "at" when Lengths(text, 2) is var at:
            {
                x.Pivot = at[0];
                y.Pivot = at[1];
            } break;
            case "size" when Lengths(text, 2) is var size:
            {
                x.Size = size[0];
                y.Size = size[1];
            } break;
            case "left": x.Before = Length.Parse(text); break;
            case "right": x.After = Length.Parse(text); break;
            case "width": x.Size = Length.Parse(text); break;
            // x and y count from the middle of the parent, unlike "at", which counts from its top
            // left: an x of 20 is half the width plus 20 units.
            case "x": x.Pivot = Length.Half + Length.Parse(text); break;
            case "top": y.Before = Length.Parse(text); break;
            case "bottom": y.After = Length.Parse(text); break;
            case "height": y.Size = Length.Parse(text); break;
            case "y": y.Pivot = Length.Half + Length.Parse(text); break;
            // Digits, signs and the decimal point come before 'A' in character order, so a pair of
            // numbers falls through to the next case.
            case "pivot" when text is [>= 'A', ..]: pivot = ((Alignment)Values.Choice(typeof(Alignment), text)).ToShares(); break;
            case "pivot": pivot = Numbers.Pair(text); break;
        }
    }
}
