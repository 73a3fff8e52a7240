namespace Tessaroon.Engine;

/// <summary>What an element can see where it stands: the parameters of its piece and the counters of its repeats.</summary>
internal sealed record Scope(ViewTheme Theme)
{
    public Dictionary<string, string> Values { get; init; } = [];

    /// <summary>The pieces that are being unfolded. In there, their names mean the component of that name.</summary>
    public string[] Within { get; init; } = [];

    public Place? UsedAt { get; init; }

    /// <summary>What the user of the piece has put into it; emptied by the slot that takes it.</summary>
    public List<Element>? Content { get; init; }

    public Place Locate(Place place) => UsedAt is null ? place : place with { UsedAt = UsedAt };

    /// <summary>Null when a formula in it is wrong, which is reported.</summary>
    public string? Fill(string text, Place place)
    {
        string? filled = null;
        Locate(place).Guard(() => filled = Formula.Fill(text, ValueOf));
        return filled;
    }

    private string ValueOf(string name) => Values.GetValueOrDefault(name) ?? Theme.ValueOf(name)
        ?? throw ContentError.Unknown("parameter, measure or colour", name, Values.Keys.Concat(Theme.ValueNames));
}
