namespace Tessaroon.Client;

/// <summary>The bar that says how far a chapter is won. The lookout is only named when nothing else is left.</summary>
public sealed class ChapterBar : Component
{
    [Child(".")] private readonly Slider bar = null!;
    [Child("Text")] private readonly Text text = null!;

    public void Show(ChapterInfo? chapter)
    {
        var levels = chapter?.GetNomalLevelInfoList() ?? [];
        var road = levels.FindAll(level => level.LevelType != LevelType.Pvp);
        var won = road.Count(level => level.LevelState == LevelState.Pass);
        var isAllWon = levels.TrueForAll(level => level.LevelState == LevelState.Pass);
        SceneObject.Active = road.Count > 0;
        bar.Value = (float)won / Math.Max(road.Count, 1);
        text.Value = won < road.Count
            ? GameText.Of("campaign_level_of", won + 1, road.Count)
            : GameText.Of(isAllWon ? "campaign_all_won" : "campaign_lookout_left");
    }
}
