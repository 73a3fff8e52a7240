namespace Tessaroon.Client;

/// <summary>The alliance's settings: the form of its founding, with the notice and the choice for wars.</summary>
[Window(WindowType.Window_AllianceOptionStting, "Window_Alliance/Window_AllianceOptionStting", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_AllianceOptionSttingScript : AllianceSideWindow
{
    [Child("Rect_Message")] private readonly SceneObject Rect_Message = null!;
    [Child("Rect_Message/Image_Help")] private readonly GameButton GameButton_MessageHelp = null!;
    [Child("Rect_Setting/Items/Item4/Button")] private readonly Toggle Toggle_War = null!;
    [Child("GameButton_Confirm")] private readonly GameButton GameButton_Confirm = null!;

    private AllianceForm form = null!;
    private CountedField message = null!;
    private AllianceChoices shown = null!;

    protected override bool IsForMembers => true;

    private AllianceChoices Choices => form.Choices with { Notice = message.Value, IsWar = Toggle_War.IsOn };

    protected override void OnInit()
    {
        base.OnInit();
        form = new(ViewRoot!);
        message = new(Rect_Message);
        GameButton_MessageHelp.Clicked += () => Window_AllianceNoticeScript.ShowHelp(GameButton_MessageHelp);
        GameButton_Confirm.Clicked += OnConfirmClick;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.ALLIANCE_CHANGE_SETTING, GoBack);

        var stored = AllianceChoices.Of(Model.MyAllianceInfo);
        form.Show(stored);
        message.Show(stored.Notice, Model.AllianceMessageMaxLength);
        Toggle_War.SetSilently(stored.IsWar);
        shown = Choices;
    }

    private void OnConfirmClick()
    {
        if (PlayerAuthorityModel.Instance.NoAuthority(PlayerAuthority.ALLIANCE_CHANGE) || !form.CheckName()) return;

        Choices.AlteredSince(shown, AllianceChoices.Of(Model.MyAllianceInfo)).Save();
    }
}
