namespace Tessaroon.Client;

/// <summary>One level of the errands: how many it lists, and as rows of stars how hard they are.</summary>
public sealed class LevelDisplay
{
    [Child("txt_title")] private readonly Text txtLevel = null!;
    [Child("txt_subTitle")] private readonly Text txtSubTitle = null!;
    [Child("Stars")] private readonly Transform[] goStars = null!;

    private readonly SceneObject root;

    public LevelDisplay(SceneObject view)
    {
        root = view;
        view.Bind(this);
    }

    /// <summary>Hidden for a level without a row.</summary>
    public void SetData(ConfTaskRefresh? levelConfig)
    {
        root.Active = levelConfig is not null;
        if (levelConfig is null) return;
        txtLevel.SetI18N(DispatchTaskKey.task_detail_level_display_level_format, levelConfig.dispatchLevel);
        txtSubTitle.SetI18N(DispatchTaskKey.task_detail_level_display_subtitle, levelConfig.higherTask + levelConfig.lowerTask);
        foreach (var (index, row) in goStars.Index()) RewardFace.ShowStars(row, levelConfig.lowerLevel.ElementAtOrDefault(index));
    }
}
