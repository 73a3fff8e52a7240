namespace Tessaroon.Client;

/// <summary>Tells of a new level without stopping the player.</summary>
public sealed class LevelUpDrift : DriftView<LevelUpLine>
{
    /// <summary>How much higher the line rises, or it would hide the picture of the result window or of a reward.</summary>
    private const float AboveTheResult = 330, AboveTheReward = 150;

    private static float Height =>
        ScreenManager.CurrentScreen == ScreenType.BATTLE_SCREEN ? AboveTheResult
        : WindowManager.CurrentWindow >= 0 ? AboveTheReward
        : 0;

    public void OnOpen(int oldLevel, int newLevel) => AddOneItem(Height)?.Show(oldLevel, newLevel);

    [Scene("rewards/level-up")]
    private static void ShowScene(SceneContext scene)
    {
        scene.Boot();
        new Sequence(scene).Call(() => TipManager.Instance.ShowLevelUpTip(11, 12)).Wait(4).Repeat();
    }
}
