namespace Tessaroon.Client;

/// <summary>The troop of a hero in another player's team. A tap shows all about it.</summary>
[View(Template)]
public sealed class RaidsTroopsItemScript : TroopCell
{
    public const string Template = "Window_Raids/RaidsTroopsItem";

    /// <summary>Kept for the caller; the card runs neither.</summary>
    [NotCopied] public Action? action { get; private set; }

    [NotCopied] public Action<int>? Action_ShowAllTroop { get; private set; }

    public TroopData? TroopData => troopData;

    public static RaidsTroopsItemScript GetTroopsItem(SceneObject parent, string template = Template) =>
        CellTemplates.Add<RaidsTroopsItemScript>(template, parent);

    public void InitUI(TroopData data, Action? ac = null, Action<int>? showAllTroop = null, int index = 0)
    {
        action = ac;
        Action_ShowAllTroop = showAllTroop;
        Show(data);
    }

    public void showInfo() => OpenInfo(OpenTroopInfoType.FromRaidsPlayerInfo);

    public override void onHandleClick() => showInfo();
}
