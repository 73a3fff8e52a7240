using System.Globalization;

namespace Tessaroon.Engine;

/// <summary>The bounds of a number that is drawn by chance, written "0.5..2", or "1" for no chance.</summary>
public readonly record struct FloatRange(float Min, float Max)
{
    public static implicit operator FloatRange(float value) => new(value, value);

    public static FloatRange operator *(FloatRange range, float factor) => new(range.Min * factor, range.Max * factor);

    public static FloatRange Parse(string text) =>
        text.Split("..", 2) is [var min, var max] ? new FloatRange(Numbers.One(min), Numbers.One(max)) : Numbers.One(text);

    public float Draw(Random random) => float.Lerp(Min, Max, random.NextSingle());

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Min}..{Max}");
}
