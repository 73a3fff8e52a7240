namespace Tessaroon.Client;

/// <summary>Tells of a new level without stopping the player.</summary>
public sealed class LevelUpDrift : DriftView<LevelUpLine>
{
    public void OnOpen(int oldLevel, int newLevel) => AddOneItem(0)?.Show(oldLevel, newLevel);

    [Scene("rewards/level-up")]
    private static void ShowScene(SceneContext scene)
    {
        scene.Boot();
        new Sequence(scene).Call(() => TipManager.Instance.ShowLevelUpTip(11, 12)).Wait(4).Repeat();
    }
}
