namespace Tessaroon.Client;

/// <summary>Tells of a new level without stopping the player.</summary>
public sealed class LevelUpDrift : DriftView<LevelUpLine>
{
    /// <summary>How much higher the line rises after a fight, or it would hide the picture of the result window.</summary>
    private const float AboveTheResult = 330;

    private static bool IsAfterFight => ScreenManager.CurrentScreen == ScreenType.BATTLE_SCREEN;

    public void OnOpen(int oldLevel, int newLevel) => AddOneItem(IsAfterFight ? AboveTheResult : 0)?.Show(oldLevel, newLevel);

    [Scene("rewards/level-up")]
    private static void ShowScene(SceneContext scene)
    {
        scene.Boot();
        new Sequence(scene).Call(() => TipManager.Instance.ShowLevelUpTip(11, 12)).Wait(4).Repeat();
    }
}
