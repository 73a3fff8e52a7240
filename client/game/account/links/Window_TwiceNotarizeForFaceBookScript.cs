namespace Tessaroon.Client;

/// <summary>Offers gems for linking a social account, and claims them once it is linked.</summary>
[Window(
    WindowType.Window_TwiceNotarizeForFaceBook, "Window_GameSetting/Window_TwiceNotarizeForFaceBook",
    Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_TwiceNotarizeForFaceBookScript : UIWindow
{
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_FaceBook")] private readonly GameButton GameButton_FaceBook = null!;
    [Child("GameButton_FaceBook/Face/Price/Text")] private readonly Text Text_Num = null!;
    [Child("GameButton_FaceBook/Face/Text")] private readonly Text Text_ = null!;
    [Child("Words")] private readonly Text words = null!;

    private bool hasClaimed;

    private static bool IsLinked => !string.IsNullOrEmpty(PlayerModel.Instance.FBName);

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += () => ClaimOr(Close);
        GameButton_FaceBook.Clicked += () => ClaimOr(() => SDKManager.Instance.BindThirdUser(SDKConstants.TAG_FACEBOOK));
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        hasClaimed = false;
        Listen(ApplicationCMD.SDK_BIND_USER_SUCCESS, initUI);
        Listen(ApplicationCMD.SDK_GETFACEBOOK_AWARD, Close);
        initUI();
    }

    /// <summary>Nothing leads here again while the account is linked, so backdrop and back key must not lose the gems.</summary>
    protected override void OnClose()
    {
        base.OnClose();
        if (IsLinked && !hasClaimed && !PlayerModel.Instance.facebookReward) sendGetAward();
    }

    private void initUI()
    {
        words.SetI18N(IsLinked ? "link_reward_earned" : "link_reward_text");
        Text_Num.Value = $"+{GameConstants.SIGN_FACEBOOK_REWARD_NUMBER.Value}";
        Text_.SetI18N(IsLinked ? "Btn_Name_Collect" : "game_setting_btn_facebook_connect");
    }

    private void ClaimOr(Action otherwise)
    {
        if (IsLinked) sendGetAward();
        else otherwise();
    }

    private void sendGetAward()
    {
        hasClaimed = true;
        Net.Send(new CSObtainFacebookReward(), true);
    }
}
