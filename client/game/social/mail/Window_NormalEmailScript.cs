namespace Tessaroon.Client;

/// <summary>A letter without presents. Its main button opens the letter's link, or else only closes it.</summary>
[Window(WindowType.Window_NormalEmail, "Window_Email/Window_NormalEmail", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_NormalEmailScript : EmailReader
{
    private const string moreinfo = "mail_main_panel_btn_001", ok = "UI_Window_HeroLevelUpResult_04", update = "mail_main_panel_btn_003";

    [Child("Image_Bg/Rect_Button/GameButton_OK")] private readonly GameButton GameButton_OK = null!;
    [Child("Image_Bg/Rect_Button/GameButton_OK/Face/Text")] private readonly Text Text_OK = null!;

    protected override void OnInit()
    {
        base.OnInit();
        GameButton_OK.Clicked += onHandleClickOK;
    }

    protected override EmailData? MailOf(object? data) => (data as Param?)?.EmailData;

    protected override void FillRest()
    {
        var hasLink = Mail.Url != "";
        var plain = Mail.OffersUpdate ? update : ok;
        Text_OK.Value = GameText.Of(hasLink ? moreinfo : plain);
        Offer(delete: true, update: Mail.OffersUpdate && hasLink);
    }

    private void onHandleClickOK()
    {
        if (Mail.Url != "") openUrl(Mail.Url);
        else if (Mail.OffersUpdate) openUrl(Mail.UpdateUrl);
        else Close();
    }

    public record struct Param(EmailData EmailData);
}
