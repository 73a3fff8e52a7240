namespace Tessaroon.Client;

/// <summary>Tells of a new level without stopping the player.</summary>
public sealed class LevelUpDrift : DriftView
{
    /// <summary>How much higher or lower the line rises, or it would hide a part of the result window or the picture of a reward.</summary>
    private const float AtTheFootOfTheResult = -1428, AboveTheReward = 150;

    private static float Height =>
        ScreenManager.CurrentScreen == ScreenType.BATTLE_SCREEN ? AtTheFootOfTheResult
        : WindowManager.CurrentWindow >= 0 ? AboveTheReward
        : 0;

    public void OnOpen(int oldLevel, int newLevel) => AddOneItem<LevelUpLine>(Height)?.Show(oldLevel, newLevel);

    [Scene("rewards/level-up")]
    private static void ShowScene(SceneContext scene)
    {
        scene.Boot();
        new Sequence(scene).Call(() => TipManager.Instance.ShowLevelUpTip(11, 12)).Wait(4).Repeat();
    }
}
