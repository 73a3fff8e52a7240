namespace Tessaroon.Client;

/// <summary>The first naming, before a picture of the tutorial, with six frames to choose from.</summary>
[Window(WindowType.Window_SetName, "Window_SetNameAndHead/Window_SetName", Modal = true)]
public sealed class Window_SetNameScript : UIWindow
{
    private const int OfferedFrames = 6;

    private static readonly HostValues Values = new();

    [Child("BgImage")] private readonly Image BgImage1 = null!;
    [Child("BgImage/Top")] private readonly Image BgImage2 = null!;
    [Child("Rect_Name")] private readonly NameField nameField = null!;
    [Child("Image_HeadBg/Rect_NowHead")] private readonly PortraitView portrait = null!;
    [Child("Image_HeadBg/Rect_Head")] private readonly SceneObject Rect_Head = null!;
    [Child("GameButton_ConFirm")] private readonly GameButton GameButton_ConFirm = null!;

    /// <summary>With the next two, the portrait that is being chosen here or in the profile's drawer.</summary>
    public static string? SelctAvatarUrl { get => Values.Get<string?>(null); set => Values.Set(value); }

    public static int SelctBgSn { get => Values.Get(0); set => Values.Set(value); }

    public static int SelctPinSn { get => Values.Get(0); set => Values.Set(value); }

    private static long Selection => AvatarParts.Pack(SelctBgSn, SelctPinSn);

    /// <summary>Begins a choice with what the player wears.</summary>
    public static void SelectOwn()
    {
        SelctAvatarUrl = PlayerModel.Instance.ImageId;
        SelctBgSn = (int)PlayerAvatarModel.Instance.GetAcatarBgId();
        SelctPinSn = (int)PlayerAvatarModel.Instance.GetAcatarPinId();
    }

    /// <summary>Sends frame and pin, unless the player wears them already.</summary>
    public static void SendSelection()
    {
        if (Selection == PlayerAvatarModel.Instance.AvatarInfo) return;
        Net.Send(new CSChangeAvatar { avatarSn = AvatarParts.SamePicture, avatarInfo = Selection }, true);
    }

    /// <summary>A player is named once, so the view is not kept.</summary>
    public override void Hide(bool dispose) => base.Hide(dispose: true);

    protected override void OnInit()
    {
        GameButton_ConFirm.Clicked += onHandleClickConFirm;
        nameField.InputField_Name.Submitted += _ => GameButton_ConFirm.Click();
    }

    protected override void OnData()
    {
        var asked = Data as Param? ?? default;
        SelectOwn();
        nameField.Fill(asked.Name);
        if (!Enum.TryParse<IconType>(asked.IconName, out var set)) return;

        BgImage1.SetSprite(set, asked.IconName);
        PortraitView.Show(BgImage2, AssetManager.Instance.FindSprite(set, $"{asked.IconName}_1"));
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        portrait.ShowOwn();
        initUI();
        nameField.GoOnTyping();
    }

    private void initUI()
    {
        portrait.TryOn(SelctBgSn);
        var cells = Rect_Head.GetAllBelow<HeadItemScript>();
        foreach (var (place, row) in ConfHeadPhoto.array.Skip(1).Take(OfferedFrames).Index())
        {
            var cell = cells.ElementAtOrDefault(place) ?? HeadItemScript.GetHeadItemScript(Rect_Head);
            cell.InitUI(row, OnFrameChosen, null);
        }
    }

    private void OnFrameChosen()
    {
        initUI();
        nameField.GoOnTyping();
    }

    private void onHandleClickConFirm()
    {
        var fault = nameField.Judge(out var name);
        if (fault != NameFault.None)
        {
            nameField.Explain(fault);
            return;
        }

        Window_ChangeNameScript.Name = name;
        if (GuideDataManager.IsUseLocalData())
        {
            // The end of the tutorial reports the name, but has no place for the frame.
            GuideDataManager.SetNameAndAvatar(name, SelctAvatarUrl ?? "");
            SendSelection();

            // The city opens before the server has answered.
            PlayerAvatarModel.Instance.SetAvatarInfo(Selection);
            SCAccountHandler.OnChangeNameSuccess();
            return;
        }

        SendSelection();
        Net.Send(new CSChangeName { name = name }, true);
    }

    /// <summary>The name in the field, and the tutorial's picture behind it. Without them: the player's name, and the city.</summary>
    public readonly record struct Param(string? Name = null, string? IconName = null);
}
