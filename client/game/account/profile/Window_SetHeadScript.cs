namespace Tessaroon.Client;

/// <summary>The drawer of pictures, frames and pins. Each is tried on at once, and the choice is sent when the drawer is left.</summary>
[Window(WindowType.Window_SetHead, "Window_SetNameAndHead/Window_SetHead", Level = 2, Modal = true)]
public sealed class Window_SetHeadScript : UIWindow
{
    private const string Drawer = "Rect_Bottom/UT";
    private const int HeaderHeight = 459;
    private const float Margin = 22, BesideMore = 382;

    [Child("Rect_Top/Rect_LevelInfo")] private readonly ExperienceView experience = null!;
    [Child("Rect_Top/Rect_Head/Rect_NowHead")] private readonly PortraitView portrait = null!;
    [Child("Rect_Top/Rect_Head/GameButton_Change")] private readonly GameButton GameButton_Change = null!;
    [Child("Rect_Top/Text_Name")] private readonly Text playerName = null!;
    [Child(Drawer)] private readonly UTweenPosition slide = null!;
    [Child(Drawer + "/scrollViewLoop_HeadList")] private readonly ScrollViewLoop scrollViewLoop_HeadList = null!;
    [Child(Drawer + "/scrollViewLoop_HeadBgList")] private readonly ScrollViewLoop scrollViewLoop_HeadBgList = null!;
    [Child(Drawer + "/scrollViewLoop_HeadPinList")] private readonly ScrollViewLoop scrollViewLoop_HeadPinList = null!;
    [Child(Drawer + "/Text_Dest")] private readonly SceneObject Rect_GetMore = null!;
    [Child(Drawer + "/Toggle_Menu/Content")] private readonly Toggle[] tabs = null!;
    [Child(Drawer + "/GameButton_GetMore")] private readonly GameButton GameButton_GetMore = null!;
    [Child(Drawer + "/GameButton_Done")] private readonly GameButton GameButton_Done = null!;

    private Param asked;
    private ConfHeadPhoto? triedPicture;
    private bool isLeaving;

    private static PlayerAvatarModel Avatar => PlayerAvatarModel.Instance;

    /// <summary>In the order of the tabs.</summary>
    private ScrollViewLoop[] Lists => [scrollViewLoop_HeadList, scrollViewLoop_HeadBgList, scrollViewLoop_HeadPinList];

    public override void OnBack() => SendChoice();

    protected override void OnInit()
    {
        foreach (var tab in tabs) tab.Changed += _ => ShowTab();
        GameButton_Change.Clicked += Window_SetNameAndHeadScript.OpenAccountPage;
        GameButton_GetMore.Clicked += onHandleClickGetMore;
        GameButton_Done.Clicked += onHandleClickDone;
        slide.onFinished = () =>
        {
            if (isLeaving) Close();
        };
    }

    protected override void OnData()
    {
        asked = Data as Param? ?? default;
        triedPicture = null;
        Window_SetNameScript.SelectOwn();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        isLeaving = false;
        Listen(ApplicationCMD.SCHumanUpdate, FollowNewPicture);
        playerName.Value = CommonUtil.AsPlayerName(PlayerModel.Instance.Name);
        experience.Show();
        portrait.ShowOwn();
        ShowWayToMore();
        tabs[^1].IsOn = true;
        ShowTab();
        var height = (int)Display.Size.Y;
        slide.from = new(0, -(height / 2) - (height - HeaderHeight) / 2);
        slide.PlayForward();
    }

    protected override void OnClose()
    {
        base.OnClose();
        EventHelper.Do(asked.ac2);
        foreach (var key in (int[])[RedDotType.HeadAvatars, RedDotType.HeadBackgrounds, RedDotType.HeadPins])
        {
            RedDotManager.Instance.SetPoint(key, 0);
        }
    }

    /// <summary>Only a shop that has portraits, backgrounds or pins is worth the way.</summary>
    private void ShowWayToMore()
    {
        var isSold = GiftModel.Instance.AvatarGiftInfos.Count > 0;
        GameButton_GetMore.SceneObject.Active = isSold;
        var done = GameButton_Done.Transform;
        done.OffsetMin = done.OffsetMin with { X = isSold ? BesideMore : Margin };
    }

    private void ShowTab()
    {
        var open = Array.FindIndex(tabs, tab => tab.IsOn);
        if (open < 0) return;

        foreach (var (index, list) in Lists.Index()) list.SceneObject.Active = index == open;
        FillOpenList();
        Rect_GetMore.Active = Lists[open].MaxCount == 0;
    }

    private void FillOpenList()
    {
        if (scrollViewLoop_HeadPinList.SceneObject.Active)
        {
            List<ConfHeadPhoto?> pins = [.. Avatar.GetConfHeadPhotos(AvatarParts.Pin)];
            if (pins.Count > 0) pins.Add(null);
            scrollViewLoop_HeadPinList.Show<ConfHeadPhoto?, HeadPinItemScript>(
                pins, HeadPinItemScript.Template, (cell, row) => cell.InitUI(row, () => TryOn(row), FillOpenList), fromTop: false);
            return;
        }

        var showsFrames = scrollViewLoop_HeadBgList.SceneObject.Active;
        var rows = Avatar.GetConfHeadPhotos(showsFrames ? AvatarParts.Frame : AvatarParts.Picture);
        var list = showsFrames ? scrollViewLoop_HeadBgList : scrollViewLoop_HeadList;
        list.Show<ConfHeadPhoto, HeadItemScript>(rows, HeadItemScript.Template, FillCell, fromTop: false);
    }

    private void FillCell(HeadItemScript cell, ConfHeadPhoto row)
    {
        cell.InitUI(row, () => TryOn(row), FillOpenList);
        if (row.type == AvatarParts.Picture) cell.Mark(triedPicture is null ? Avatar.Wears(row) : row == triedPicture);
    }

    private void TryOn(ConfHeadPhoto? row)
    {
        if (row?.type == AvatarParts.Picture) triedPicture = row;
        portrait.TryOn(row?.sn ?? AvatarParts.NoPin);
        if (row is not null) asked.ac?.Invoke(row.sn);
    }

    /// <summary>The account's page may change it while the drawer is open.</summary>
    private void FollowNewPicture()
    {
        if (Window_SetNameScript.SelctAvatarUrl == PlayerModel.Instance.ImageId) return;

        Window_SetNameScript.SelctAvatarUrl = PlayerModel.Instance.ImageId;
        triedPicture = null;
        Avatar.HeadSprite(portrait.Picture);
        FillOpenList();
    }

    private void onHandleClickGetMore()
    {
        if (ApplicationModel.Instance.GetSwitch(SwitchConstants.AVATAR_SHOP_FUNC_OPEN) != "1")
        {
            SettingsWindow.TellClosed();
            return;
        }

        WindowManager.ShowWindow(WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Featured, () =>
        {
            WindowManager.ShowWindow(WindowType.Window_SetNameAndHead);
            WindowManager.ShowWindow(WindowType.Window_SetHead, asked);
        }));
    }

    private void onHandleClickDone()
    {
        if (isLeaving) return;

        SendChoice();
        slide.PlayBackward();
    }

    private void SendChoice()
    {
        if (isLeaving) return;

        isLeaving = true;
        if (triedPicture is not null && !Avatar.Wears(triedPicture)) SDKManager.Instance.SetHeadPicture(triedPicture.sn);
        Window_SetNameScript.SendSelection();
    }

    /// <summary>The first action is told each row that is tried on, the second that the drawer has closed.</summary>
    public readonly record struct Param(Action<int>? ac = null, Action? ac2 = null);
}
