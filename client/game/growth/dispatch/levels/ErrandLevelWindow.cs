namespace Tessaroon.Client;

/// <summary>Two levels of the errands side by side, or the last one alone.</summary>
/// <remarks>Its template stands on the piece "ErrandLevels".</remarks>
public abstract class ErrandLevelWindow : UIWindow
{
    [Child("Window/Close")] private readonly GameButton btnClose = null!;
    [Child("Window/GameButton_OK")] private readonly GameButton btnOk = null!;
    [Child("Window/Levels/Group1")] private readonly SceneObject left = null!;
    [Child("Window/Levels/Group2")] private readonly SceneObject right = null!;
    [Child("Window/Levels/Image_Arrow")] private readonly SceneObject arrow = null!;

    private LevelDisplay LeftLevel = null!, RightLevel = null!;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        LeftLevel = new(left);
        RightLevel = new(right);
        btnClose.Clicked += Close;
        btnOk.Clicked += Close;
    }

    /// <returns>Whether there is a level after this one.</returns>
    protected bool ShowLevelAndNext(int level)
    {
        var next = RowOf(level + 1);
        LeftLevel.SetData(RowOf(level));
        RightLevel.SetData(next);
        return arrow.Active = next is not null;
    }

    private static ConfTaskRefresh? RowOf(int level) => ConfTaskRefresh.array.Find(row => row.dispatchLevel == level);
}
