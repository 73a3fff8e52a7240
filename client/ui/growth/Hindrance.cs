namespace Tessaroon.Client;

/// <summary>Why something cannot be chosen: a short text, and mostly a picture of the set "icons".</summary>
public sealed record Hindrance(string TextKey, string? Icon = "Cross")
{
    public static Hindrance InTeam { get; } = new("UI_Window_HeroLevelUp_10", "Pennant") { TipKey = "army_refusal_in_team" };

    public static Hindrance Locked { get; } = new("UI_Window_HeroLevelUp_11", "Lock") { TipKey = "army_refusal_locked" };

    /// <summary>The answer to a tap on it.</summary>
    public string TipKey { get; init; } = TextKey;
}
