namespace Tessaroon.Client;

/// <summary>The flag on a cell, with the numbers of the teams that use the thing.</summary>
public sealed class TeamTag : Component
{
    private const int MostNamed = 2;

    /// <summary>With a blank alone, teams 1 and 2 read as 12.</summary>
    private const string Comma = ", ";

    // A scrolling list builds no texts.
    private static readonly Dictionary<(LanguageType Language, int First, int Last, int Count), string> Texts = [];

    [Child("Text")] private readonly Text Text_Team = null!;

    /// <summary>Things in teams sort first, in the order of their teams.</summary>
    public static int SortKey(List<int>? teams) => teams is [var first, ..] ? first : int.MaxValue;

    public void Show(List<int>? teams)
    {
        SceneObject.Active = teams is { Count: > 0 };
        if (teams is not { Count: > 0 }) return;
        var named = (LanguageManager.Instance.LanguageType, teams[0], teams[Math.Min(teams.Count, MostNamed) - 1], teams.Count);
        Text_Team.Value = Texts.TryGetValue(named, out var text) ? text : Texts[named] = TextOf(teams);
    }

    private static string TextOf(List<int> teams)
    {
        var numbers = string.Join(Comma, teams.Take(MostNamed));
        return GameText.Of("UI_Window_HeroListScript_02", teams.Count > MostNamed ? $"{numbers} .." : numbers);
    }
}
