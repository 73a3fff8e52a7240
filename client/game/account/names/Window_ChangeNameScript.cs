namespace Tessaroon.Client;

/// <summary>The window in which the player chooses a new name. That is free, so its paid button stays hidden.</summary>
[Window(WindowType.Window_ChangeName, "Window_SetNameAndHead/Window_ChangeName", Level = 2)]
public sealed class Window_ChangeNameScript : UIWindow
{
    private static readonly HostValues Values = new();

    [Child("Rect_Name")] private readonly NameField nameField = null!;
    [Child("GameButton_Close")] private readonly GameButton close = null!;
    [Child("Rect_Button/GameButton_Cancel")] private readonly GameButton GameButton_Cancel = null!;
    [Child("Rect_Button/GameButton_Notarize")] private readonly GameButton GameButton_Notarize = null!;
    [Child("Rect_Button/GameButton_Tok")] private readonly GameButton GameButton_Tok = null!;
    [Child("Rect_Button/GameButton_Tok/Face/Price/Text")] private readonly Text Text_Tok = null!;

    /// <summary>The name of the request that is on its way.</summary>
    public static string? Name { get => Values.Get<string?>(null); set => Values.Set(value); }

    private static int Price => GameConstants.PLAYER_NAME_CHANGE_COST.Value;

    private TextInput Typed => nameField.InputField_Name;

    /// <param name="name">What the field holds at first; empty for the player's present name.</param>
    public static void Open(string name) => WindowManager.ShowWindow(WindowType.Window_ChangeName, new Param(name));

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        close.Clicked += Close;
        GameButton_Cancel.Clicked += Close;
        GameButton_Notarize.Clicked += onHandleClickConFirm;
        GameButton_Tok.Clicked += onHandleClickConFirmTok;
        Typed.LetsEscapePass = true;
        Typed.Changed += _ => EnableButtons();
        Typed.Submitted += _ => GameButton_Notarize.Click();
        Text_Tok.Value = NumHelper.ToNumberString(Price);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        nameField.Fill((Data as Param?)?.Name);
        EnableButtons();
        Typed.TakeFocus();
        Typed.SelectAll();
    }

    private void EnableButtons()
    {
        var isNew = Typed.Value != PlayerModel.Instance.Name;
        GameButton_Notarize.SetButtonEnable(isNew);
        GameButton_Tok.SetButtonEnable(isNew);
    }

    /// <summary>Null for a name that breaks a rule: the player is told, while the window stays open with what was typed.</summary>
    private string? CheckedName()
    {
        var fault = nameField.Judge(out var name);
        if (fault == NameFault.None) return name;

        nameField.Explain(fault);
        return null;
    }

    private void onHandleClickConFirm()
    {
        if (PlayerAuthorityModel.Instance.NoAuthority(PlayerAuthority.NICKNAME_AVATAR_CHANGE) || CheckedName() is not { } name) return;

        Name = name;
        SDKManager.Instance.SDKUpdateUserName(name);
    }

    private void onHandleClickConFirmTok()
    {
        if (CheckedName() is not { } name) return;

        var question = new Window_TwiceTokenConfirmScript.Param(null, onHandleClickConFirm, Price);
        if (PlayerModel.Instance.Gem >= Price) WindowManager.ShowWindow(WindowType.Window_TwiceTokenConfirm, question);
        else GemShop.TellOfShortage(() => Open(name));
    }

    /// <summary>What the field holds at first.</summary>
    public readonly record struct Param(string? Name);
}
