namespace Tessaroon.Server;

/// <summary>Refuses settings that no honest client sends, and tidies the texts of the others.</summary>
internal static class AllianceCheck
{
    private static GameRows Rows => GameRows.Shipped;

    public static void RefuseIfTooYoung(Player player) =>
        Refusal.Unless(player.Get<Profile>().Level >= Rows.Get<ConfGameFunction>(AllianceRules.Function)!.needLevel, "alliance_too_young");

    /// <summary>The settings as they are to be stored.</summary>
    /// <param name="own">The alliance that may keep its name, or null for a new one.</param>
    public static AllianceSettings Sound(
        Change change, AllianceSettings wanted, Alliance? own, (Enum BadName, Enum BadDescription, Enum NameTaken) codes)
    {
        RefuseUnknownChoices(wanted);

        var name = Tidy(wanted.Name);
        var (shortest, longest) = Rows.ValueOf(GameConstants.ALLIANCE_NAME_CHARACTER_NUMBER);
        Refusal.Unless(NameRules.Width(name) >= shortest && NameRules.Fits(name, longest) && NameRules.IsVisible(name), codes.BadName);

        // The client has put stars in place of the rude words that it knows.
        Refusal.Unless(!name.Contains('*') && !WordFilter.Finds(name, Rows.Of<ConfFilterWord>()), codes.BadName);
        Refusal.Unless(!IsTaken(change, name, own), codes.NameTaken);

        return wanted with
        {
            Name = name,
            Description = Description(wanted.Description, codes.BadDescription),
            Notice = Masked(
                wanted.Notice, Rows.ValueOf(GameConstants.ALLIANCE_NOTICE_CHARACTER_NUMBER), AllianceSettingRefusal.BadNotice),
        };
    }

    /// <summary>Whether an alliance other than <paramref name="own"/> has that name, in capitals or not.</summary>
    public static bool IsTaken(Change change, string name, Alliance? own = null) =>
        change.AllAlliances().Any(other => other != own && other.Settings.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Also for the words of a request, which have the same limit.</summary>
    public static string Description(string text, Enum code) =>
        Masked(text, Rows.ValueOf(GameConstants.ALLIANCE_DESCRIPTION_CHARACTER_NUMBER).Max, code);

    /// <summary>Without control signs, and with single blanks between the words.</summary>
    public static string Tidy(string text) =>
        string.Join(' ', ChatText.Rewrite(text, [], words => words).Split(' ', StringSplitOptions.RemoveEmptyEntries));

    private static string Masked(string text, int limit, Enum code)
    {
        var tidy = Tidy(text);
        Refusal.Unless(NameRules.Fits(tidy, limit), code);
        return WordFilter.Mask(tidy, Rows.Of<ConfFilterWord>());
    }

    private static void RefuseUnknownChoices(AllianceSettings wanted)
    {
        Refusal.Unless(Rows.Get<ConfAllianceFlag>(wanted.Cloth)?.type == AllianceRows.ClothType);
        Refusal.Unless(Rows.Get<ConfAllianceFlag>(wanted.Sign)?.type == AllianceRows.SignType);
        Refusal.Unless(Rows.Get<ConfAllianceLanguage>(wanted.Language) is not null);

        var (fewest, most) = Rows.ValueOf(GameConstants.ALLIANCE_CUP_SECTION);
        Refusal.Unless(wanted.NeededMedals >= fewest && wanted.NeededMedals <= most);

        var labels = wanted.Labels;
        Refusal.Unless(labels.Count <= Rows.ValueOf(GameConstants.ALLIANCE_LABELS_SELECTED_MAX_NUMBER));
        Refusal.Unless(labels.Distinct().Count(label => Rows.Get<ConfAllianceLabel>(label) is not null) == labels.Count);
    }
}
