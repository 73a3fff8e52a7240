namespace Tessaroon.Engine;

/// <summary>What a template has said about one direction of a rectangle, measured from the left or from the top.</summary>
internal record struct Extent(Length? Before, Length? After, Length? Pivot, Length? Size)
{
    public readonly bool IsOverdone =>
        Pivot is null ? this is { Before: not null, After: not null, Size: not null } : (Before ?? After) is not null;

    public readonly bool LacksSize => IsPlaced && Size is null && (Before is null || After is null);

    private readonly bool IsPlaced => (Before ?? After ?? Pivot) is not null;

    /// <summary>Laid over what a piece says: a new place keeps the size, a new size keeps the place.</summary>
    public readonly Extent Over(Extent under) => IsPlaced ? this with { Size = Size ?? under.Size }
        : Size is null ? under
        : under with { Size = Size, After = under.Before is null ? under.After : null };

    /// <summary>With nothing said it is the whole of the parent; with a size alone, the middle of it.</summary>
    public readonly (Length From, Length To) Resolve(float naturalSize, float pivot)
    {
        if (Before is { } before && After is { } after) return (before, Length.Whole - after);
        if (!IsPlaced && Size is null) return (default, Length.Whole);
        var size = Size ?? new(0, naturalSize);
        var from = Before ?? (Length.Whole - After - size) ?? (Pivot - size * pivot) ?? Length.Half - size * 0.5f;
        return (from, from + size);
    }
}
