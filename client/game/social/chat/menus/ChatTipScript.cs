namespace Tessaroon.Client;

/// <summary>The menu of one chat line: view its sender, block them, report the line.</summary>
public sealed class ChatTipScript : TipBubble
{
    [Child("viewBtn")] private readonly GameButton viewBtn = null!;
    [Child("blockPlayerBtn")] private readonly GameButton blockPlayerBtn = null!;
    [Child("reportBtn")] private readonly GameButton reportBtn = null!;

    private DZChatMessageInfo? mItemData;

    public static void ShowPlayer(DZChatUserInfo? user)
    {
        if (user is null) return;

        WindowManager.ShowWindow(WindowType.WINDOW_PLAYERINFO, new Window_RaidPlayerInfo.Param { targetId = (long)user.uid });
    }

    public void InitCommonTipUI(Vector2 point, DZChatMessageInfo itemData)
    {
        mItemData = itemData;
        PopUpAtWorld(point);
    }

    /// <summary>Despite its name, this unblocks. No button calls it.</summary>
    [Uncalled]
    public void OnAddBlock()
    {
        if (mItemData?.uidInfo is { } user) ChatNetManager.Instance.RequestModifyBlackList((int)BlockListChange.Unblock, user.uid);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        foreach (var button in new[] { viewBtn, blockPlayerBtn, reportBtn }) button.Clicked += TipManager.Instance.HideChatTip;
        viewBtn.Clicked += OnShowPlayerInfo;
        blockPlayerBtn.Clicked += OnShowBlock;
        reportBtn.Clicked += OnShowReport;
    }

    private void OnShowPlayerInfo() => ShowPlayer(mItemData?.uidInfo);

    private void OnShowBlock()
    {
        if (mItemData?.uidInfo is { } user) BlockQuestion.Ask(BlockListChange.Block, user);
    }

    private void OnShowReport() => WindowManager.ShowWindow(WindowType.Window_ChatReport, mItemData);
}
