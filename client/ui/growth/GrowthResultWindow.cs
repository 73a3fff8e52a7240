namespace Tessaroon.Client;

/// <summary>What has grown, on its platform, above what it has gained. OK leads on; a tap beside it only closes.</summary>
/// <remarks>Its template stands on the piece "ResultPage".</remarks>
public abstract class GrowthResultWindow : UIWindow
{
    private const int Fanfare = 2010;

    [Child("Page/Stage")] private readonly ElementStage stage = null!;
    [Child("Page/GameButton_BlackBg")] private readonly GameButton backdrop = null!;
    [Child("Page/Front/Ribbon/Title")] private readonly Text title = null!;
    [Child("Page/Front/Lower/Plate/Changes")] private readonly ChangeRow[] rows = null!;
    [Child("Page/Front/Lower/GameButton_OK")] private readonly GameButton ok = null!;

    // A tap that was to skip the film is not meant for this window, which may have come a moment before it.
    private readonly TapGuard guard = new(seconds: 0.6f);

    public override bool IsFullScreen => true;

    protected abstract void Draw();

    /// <summary>Opens the window that comes next.</summary>
    protected abstract void GoOn();

    /// <summary>What a tap beside the result does.</summary>
    protected virtual void Dismiss() => Close();

    protected void ShowResult(int element, string heading, IReadOnlyList<ValueChange> changes)
    {
        stage.Show(element);
        title.Value = heading;
        rows.Fill(changes, (row, change) => row.Show(change));
    }

    protected override void OnInit()
    {
        backdrop.Clicked += () =>
        {
            if (guard.Passes()) Dismiss();
        };
        ok.Clicked += () =>
        {
            if (guard.Passes()) GiveWay(GoOn);
        };
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        guard.Arm();
        SoundManager.Instance.PlaySound(Fanfare);
        Draw();
    }

    protected override void OnClose()
    {
        base.OnClose();
        SoundManager.Instance.PlayMusic(SoundManager.BackgroundMusic);
    }
}
