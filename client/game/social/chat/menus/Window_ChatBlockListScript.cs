namespace Tessaroon.Client;

/// <summary>The players whose lines are hidden.</summary>
[Window(WindowType.Window_ChatBlockList, "Window_Chat/Window_ChatBlockPlayer", Level = 2)]
public sealed class Window_ChatBlockListScript : UIWindow
{
    private const float LoadingSeconds = 0.3f;

    [Child("content/Rect_Top/gameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("content/gameButton_OK")] private readonly GameButton GameButton_OK = null!;
    [Child("content/ScrollView_Block")] private readonly RecyclingList list = null!;
    [Child("content/text_NoBlock")] private readonly SceneObject noBlockText = null!;
    [Child("content/Rect_Loading")] private readonly SceneObject loadingObj = null!;

    private static List<DZChatUserInfo> Blocked => NewChatModel.Instance.blackUserList;

    [Uncalled]
    public void SetLoadingState(bool show)
    {
        if (show) ShowLoading(true);
        else SetTimeout(OnCompleteTimer_HideLoading, LoadingSeconds);
    }

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_OK.Clicked += Close;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.CHAT_ROOM_BLACK_LIST, OnGetBlackList);
        ChatNetManager.Instance.RequestGainBlackList();
        OnGetBlackList();
    }

    private void OnGetBlackList()
    {
        noBlockText.Active = Blocked.Count == 0;
        list.Show<DZChatUserInfo, ChatBlockListItem>(Blocked, (row, player, _) => row.SetItemData(player), fromTop: false);
    }

    private void OnCompleteTimer_HideLoading()
    {
        ShowLoading(false);
        OnGetBlackList();
    }

    private void ShowLoading(bool show)
    {
        loadingObj.Active = show;
        GameButton_OK.SetButtonEnable(!show);
    }
}
