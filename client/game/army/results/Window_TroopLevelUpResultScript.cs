namespace Tessaroon.Client;

/// <summary>What a troop has learnt. OK leads back to its level-up while it can learn more.</summary>
[Window(WindowType.Window_TroopLevelUpResult, "Window_Troop/Window_TroopLevelUpResult", Modal = true, TapCloses = true)]
public sealed class Window_TroopLevelUpResultScript : GrowthResultWindow
{
    [Child("Page/Front/Show/Picture")] private readonly Image picture = null!;
    [Child("Page/Front/Lower/Plate/Level")] private readonly LevelBar levelBar = null!;
    [Child("Page/Front/Lower/Plate/Level/Text_AddExp")] private readonly GainTag addedExp = null!;

    private TroopData Troop => ((Param)Data!).NewTroopData;

    protected override void Draw()
    {
        var old = ((Param)Data!).OldTroopData;
        var before = old.BuffsAt(old.Level).ToDictionary();
        picture.Sprite = Troop.Picture;
        levelBar.Show(Troop.Level, Troop.Exp, Troop.ConfTroopsUpLevel?.upgradeExp ?? 0);
        addedExp.Show(TroopData.WorthOf(Window_TroopLevelUpScript.ReturnTroopDatas));
        ShowResult(Troop.ConfTroops?.relation ?? 0, ArmyResults.LevelHeading(old.Level, Troop.Level),
        [
            ArmyResults.Level(old.Level, Troop.Level),
            .. Troop.BuffsAt(Troop.Level).Select(buff => ArmyResults.Percent(buff.Kind, before.GetValueOrDefault(buff.Kind), buff.Value)),
        ]);
    }

    protected override void GoOn() => WindowManager.ShowWindow(
        Troop.Level < TroopModel.LevelCap(Troop) ? WindowType.Window_TroopLevelUp : WindowType.Window_TroopList,
        new Window_TroopLevelUpScript.Param(Troop));

    public record struct Param(TroopData OldTroopData, TroopData NewTroopData);
}
