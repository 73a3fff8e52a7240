namespace Tessaroon.Engine;

/// <summary>The look of a graphic. It is a value that travels in the vertices, so changing it every frame costs nothing.</summary>
/// <param name="Amount">The phase of a fill from 0 to 1, or the factor of a brightness up to 3.</param>
public readonly record struct Material(Look Look, float Amount = 0, Colour FillColour = default)
{
    public static Material Normal => default;
    public static Material Grey => new(Look.Grey);
    public static Material GreyTinted => new(Look.GreyTinted);
    public static Material Additive => new(Look.Additive);
    public static Material White => Flash(1);

    public static Material Fill(Colour colour, float phase = 1) => new(Look.Fill, phase, colour);

    public static Material Flash(float phase) => Fill(Colour.White, phase);

    public static Material Bright(float factor) => new(Look.Bright, factor);

    /// <summary>Reads Normal, Grey, GreyTinted, Additive, White, "Flash 0.5", "Bright 1.4", "Fill #F00" or "Fill #F00 0.5".</summary>
    public static Material Parse(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries) switch
    {
        [nameof(Normal)] => Normal,
        [nameof(Grey)] => Grey,
        [nameof(GreyTinted)] => GreyTinted,
        [nameof(Additive)] => Additive,
        [nameof(White) or "#FFFFFFFF"] => White, // In a list, a template has turned the word into the colour's digits.
        [nameof(Flash), var phase] => Flash(Numbers.One(phase)),
        [nameof(Bright), var factor] => Bright(Numbers.One(factor)),
        [nameof(Fill), var colour] => Fill(Colour.Parse(colour)),
        [nameof(Fill), var colour, var phase] => Fill(Colour.Parse(colour), Numbers.One(phase)),
        _ => throw new FormatException($"'{text}' is no material"),
    };
}
