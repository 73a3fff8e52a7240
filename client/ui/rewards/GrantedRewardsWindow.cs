using Grant = Tessaroon.Client.Window_ChapterBoxGetRewardScript.Param;

namespace Tessaroon.Client;

/// <summary>The base of the two windows that show what the server has granted. Each opening has a view of its own.</summary>
/// <remarks>Rewards that arrive while it opens or is open wait until the player has seen the earlier ones.</remarks>
public abstract class GrantedRewardsWindow : UIWindow
{
    [Child("Rect_Top/Text_Title")] protected readonly Text titleText = null!;
    [Child("Rect_Top/Text")] protected readonly Text subTitleText = null!;
    [Child("Stage")] protected readonly RewardStage stage = null!;

    [Child("Rect_Top/GameButton_Close")] private readonly GameButton closeButton = null!;
    [Child("GameButton_Ok")] private readonly GameButton okButton = null!;
    [Child("Rect_Top/TextQorbTips")] private readonly SceneObject noAddressTipsObj = null!;

    private readonly Queue<Grant> waiting = [];

    /// <summary>The back key and a tap beside the window do what the buttons do.</summary>
    public override bool IsAutoClose => false;

    protected Grant Shown { get; private set; }

    /// <summary>Null for data that this window cannot show.</summary>
    protected virtual Grant? GrantIn(object? data) => data as Grant?;

    public override void OnBack() => Continue();

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        closeButton.Clicked += Continue;
        okButton.Clicked += Continue;
    }

    protected override void OnData()
    {
        if (WindowManager.IsOpen(Id)) Queue(Data);
    }

    protected internal override bool OnTapBeside()
    {
        Continue();
        return true;
    }

    protected internal override void OnDataReplaced(object? data) => Queue(data);

    protected override void OnLaterOpen()
    {
        // Rewards may come while the player reads a tip, which would lie on them.
        TipManager.Instance.CloseTips();
        noAddressTipsObj.Active = string.IsNullOrEmpty(PlayerModel.Instance.UserEmail);
        Queue(Data);
        ShowNext();
    }

    protected override void OnClose()
    {
        base.OnClose();
        waiting.Clear();
        Shown = default;
        Dispose();
    }

    /// <summary>Writes the titles and starts the stage.</summary>
    protected abstract void Present(Grant grant, List<DBonus> rewards);

    protected virtual void OnClickButtonOk() => ShowNext();

    private void Continue() => stage.Box.Leave(OnClickButtonOk);

    private void Queue(object? data)
    {
        if (GrantIn(data) is { } grant) waiting.Enqueue(grant);
    }

    private void ShowNext()
    {
        if (waiting.TryDequeue(out var next)) Begin(next);
        else Close();
    }

    private void Begin(Grant grant)
    {
        Shown = grant;
        SoundManager.Instance.PlaySound(SoundType.MUSIC_Win);
        Present(grant, grant.DDropInfo ?? []);
    }
}
