namespace Tessaroon.Client;

/// <summary>A letter with presents. It can be deleted once they are claimed.</summary>
[Window(WindowType.Window_AwardEmail, "Window_Email/Window_AwardEmail", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_AwardEmailScript : EmailReader
{
    private const int ClaimSound = 1;

    [Child("Image_Bg/Rect_Award/Text_Basket")] private readonly Text basketTitle = null!;
    [Child("Image_Bg/Rect_Award/ScrollViewLoop_Award")] private readonly EmailPresents presents = null!;
    [Child("Image_Bg/Rect_Button/GameButton_Claim")] private readonly GameButton GameButton_Claim = null!;
    [Child("Image_Bg/Rect_Button/GameButton_MoreInfo")] private readonly GameButton GameButton_MoreInfo = null!;

    protected override void OnInit()
    {
        base.OnInit();
        GameButton_Claim.SetMusicIndex(ClaimSound);
        GameButton_Claim.Clicked += onHandleClickClaim;
        GameButton_MoreInfo.Clicked += () => openUrl(Mail.Url);
    }

    protected override EmailData? MailOf(object? data) => (data as Param?)?.EmailData;

    protected override void FillRest()
    {
        basketTitle.Value = GameText.Of(Mail.IsGetReward ? "mail_basket_claimed" : "mail_basket");
        presents.Show(Mail.Reward);
        GameButton_Claim.SceneObject.Active = !Mail.IsGetReward;
        GameButton_MoreInfo.SceneObject.Active = Mail.Url != "";
        Offer(delete: Mail.IsGetReward, update: Mail.OffersUpdate);
    }

    private void onHandleClickClaim()
    {
        EmailModel.Instance.CSReceivingAwardsMessage(Mail.MailType, Mail.MailId);
        Close();
    }

    public record struct Param(EmailData EmailData);
}
