namespace Tessaroon.Engine;

/// <summary>Everything that decides where the letters of a text stand. Equal orders share one layout.</summary>
internal readonly record struct TextOrder(string Source, float Size, int Weight, float OutlineShare)
{
    public bool ReadsTags { get; init; }
    public float LineSpacing { get; init; }
    public float ParagraphSpacing { get; init; }

    /// <summary>Where a line stands in the room that a longer one leaves: from 0, left, to 1, right.</summary>
    public float Side { get; init; }

    /// <summary>Each paragraph reads in the direction of its first letter, not in that of most.</summary>
    public bool GoesByFirstLetter { get; init; }

    public string Language { get; init; } = Fonts.Language;
    public IReadOnlyDictionary<string, TextStyle> Styles { get; init; } = Markup.Styles;

    /// <summary>Below 1 for a text that has shrunk.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>The width at which lines break.</summary>
    public float Width { get; init; } = float.PositiveInfinity;

    /// <summary>After so many lines the text ends with an ellipsis; 0 for never.</summary>
    public int CutAfter { get; init; }
}
