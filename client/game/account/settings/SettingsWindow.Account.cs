namespace Tessaroon.Client;

// The ways back into this city: the e-mail address and the linked accounts.
public abstract partial class SettingsWindow
{
    /// <summary>Of the line about the e-mail address.</summary>
    private const float WidthBesideButton = 464, WidthAlone = 744;

    [Child("Rect_Setting/Rect_SignTitle/Text_SignTitle")] private readonly Text signTitle = null!;
    [Child("Rect_Setting/Rect_SignTitle/GameButton_Tip")] private readonly GameButton signTip = null!;
    [Child("Rect_Setting/Text_Player")] private readonly Text playerNumber = null!;
    [Child("Rect_Setting/GameButton_BindEmail")] private readonly GameButton bindEmail = null!;
    [Child("Rect_Setting/Text_CurEmail")] private readonly Text email = null!;
    [Child("Rect_Setting/GameButton_FaceBook")] private readonly GameButton social = null!;
    [Child("Rect_Setting/GameButton_FaceBook/Face/Reward")] private readonly SceneObject reward = null!;
    [Child("Rect_Setting/GameButton_FaceBook/Face/Reward/Rect_FaceBookTok/Text")] private readonly Text rewardGems = null!;
    [Child("Rect_Setting/GameButton_FaceBook/Face/Text_Language")] private readonly Text socialCaption = null!;
    [Child("Rect_Setting/Text_FaceBook")] private readonly Text socialState = null!;
    [Child("Rect_Setting/GameButton_Switch")] private readonly GameButton switchAccount = null!;

    /// <summary>The caption of a provider's button.</summary>
    protected static string SignKey(string? linkedName) =>
        string.IsNullOrEmpty(linkedName) ? "game_setting_btn_googleplay_signin" : "game_setting_btn_googleplay_signout";

    /// <summary>Links the provider's account or unlinks it, but never the last one.</summary>
    protected static void ToggleLink(int tag)
    {
        var isSocial = tag == SDKConstants.TAG_FACEBOOK;
        var own = tag switch
        {
            SDKConstants.TAG_FACEBOOK => Player.FBName,
            SDKConstants.TAG_GOOGLE => Player.GoogleName,
            _ => Player.GameCenterName,
        };
        var other = isSocial ? Player.GoogleName : Player.FBName;
        if (!string.IsNullOrEmpty(own))
        {
            if (string.IsNullOrEmpty(other)) Tell("game_setting_btn_googleplay_signout", "game_setting_signout_warning");
            else Sdk.UnBindThirdUser(tag);
        }
        else if (isSocial && !Player.facebookReward)
        {
            WindowManager.ShowWindow(WindowType.Window_TwiceNotarizeForFaceBook);
        }
        else
        {
            Sdk.BindThirdUser(tag);
        }
    }

    private void WireAccount()
    {
        signTip.Clicked += () =>
            TipManager.Instance.ShowBigCommonTip("game_setting_desc_007", "ui_tips_content_save_device_android_001", new(165, -456));
        bindEmail.Clicked += AccountActions.BindEmail;
        social.Clicked += () => ToggleLink(SDKConstants.TAG_FACEBOOK);
        switchAccount.Clicked += () => WindowManager.ShowWindow(WindowType.Window_SwitchAccount);
        rewardGems.Value = $"+{GameConstants.SIGN_FACEBOOK_REWARD_NUMBER.Value}";
    }

    private void ShowAccount()
    {
        if (Player.GameCenterName is { Length: > 0 } member) signTitle.SetI18N("game_setting_desc_006_gamecenter", Markup.Quote(member));
        else signTitle.SetI18N("game_setting_desc_007");
        playerNumber.SetI18N("setting_player", Player.PlayerShrotId);

        var hasAddress = !string.IsNullOrEmpty(Player.UserEmail) || Player.isSubAccount;
        bindEmail.SceneObject.Active = !hasAddress;
        email.Transform.Width = hasAddress ? WidthAlone : WidthBesideButton;
        email.SetI18N(hasAddress ? "email_bind_displaytitle" : "setting_email_why", Markup.Quote(Player.UserEmail ?? ""));

        var isLinked = !string.IsNullOrEmpty(Player.FBName);
        reward.Active = !isLinked && !Player.facebookReward;
        socialCaption.SceneObject.Active = !reward.Active;
        socialCaption.SetI18N(isLinked ? "game_setting_btn_facebook_disconnect" : "game_setting_btn_facebook_connect");
        if (isLinked) socialState.SetI18N("game_setting_desc_006", Markup.Quote(Player.FBName!));
        else socialState.SetI18N(reward.Active ? "game_setting_btn_facebook_getrewards" : "game_setting_btn_facebook_status_disconnected");
    }
}
