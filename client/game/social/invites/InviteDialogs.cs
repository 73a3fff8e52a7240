namespace Tessaroon.Client;

/// <summary>The player's own code, and how invitations work.</summary>
public static class InviteDialogs
{
    /// <summary>The code is the player's short id.</summary>
    public static void ShowOwnCode()
    {
        if (PlayerAuthorityModel.Instance.NoAuthority(PlayerAuthority.FRIEND_INVITE)) return;

        var code = PlayerModel.Instance.PlayerShrotId ?? "";
        Window_TwiceNotarizeScript.Tell(
            GameText.Of("invite_own_code_title"), GameText.Of("invite_own_code", Markup.Escape(code)), Copy, "invite_copy");

        void Copy()
        {
            Clipboard.Text = code;
            WindowManager.HideWindow(WindowType.Window_TwiceNotarize);
            TipManager.Instance.ShowErrorTip("invite_copied");
        }
    }

    internal static void ExplainAt(GameButton button) => button.Clicked += () => TipManager.Instance.ShowSummonTip(
        GameText.Of("Invite_title"),
        GameText.Of(
            "Mail.invites.info_tips", GameConstants.INVITE_REWARD_LEVEL_REQUEST.Value, GameConstants.BE_INVITED_LEVEL_LIMIT.Value),
        "", "", "", "",
        button.Transform.WorldPosition + new Vector2(-0.4f, -2));
}
