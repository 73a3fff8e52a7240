namespace Tessaroon.Client;

/// <summary>The flag on a cell, with the numbers of the teams that use the thing.</summary>
public sealed class TeamTag : Component
{
    private const int MostNamed = 2;

    public Text Text_Team = null!;

    /// <summary>Things in teams sort first, in the order of their teams.</summary>
    public static int SortKey(List<int>? teams) => teams is [var first, ..] ? first : int.MaxValue;

    public void Show(List<int>? teams)
    {
        SceneObject.Active = teams is { Count: > 0 };
        if (teams is not { Count: > 0 }) return;
        var numbers = string.Join(' ', teams.Take(MostNamed));
        Text_Team.SetI18N("UI_Window_HeroListScript_02", teams.Count > MostNamed ? $"{numbers} .." : numbers);
    }
}
