namespace Tessaroon.Client;

/// <summary>Tells a newcomer who has invited them, or asks the player to invite friends.</summary>
[Window(WindowType.Window_Friend, "Window_Friend/Window_Friend", Modal = true)]
public sealed class Window_Friend : UIWindow
{
    /// <summary>The values of <see cref="Param.type"/>.</summary>
    public const int Invited = 1, Prompt = 2;

    private const int Agreed = 430015, Declined = 430016;

    [Child("GameButton_Ok")] private readonly GameButton GameButton_Ok = null!;
    [Child("GameButton_Ok/price")] private readonly Text okLabel = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("content")] private readonly Text content = null!;
    [Child("BattlePass")] private readonly SceneObject leftPresent = null!;
    [Child("Serum")] private readonly SceneObject rightPresent = null!;

    private int _typeParam = Invited;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Ok.Clicked += () => Leave(Agreed);
        GameButton_Close.Clicked += () => Leave(Declined);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        TipManager.Instance.HideDialog();
        MessageQueueManager.Instance.RemoveMessage(MessageQueueType.Invited);
        _typeParam = (Data as Param?)?.type ?? Invited;
        leftPresent.Active = rightPresent.Active = _typeParam != Invited;
        if (_typeParam == Invited) ShowHost();
        else ShowPrompt();
    }

    private void ShowHost()
    {
        Settings.Set(InviteModel.OwnKey(InviteModel.BeInvitedKey), 1);
        var host = ChatWords.Name(InviteModel.Instance.introducerName);
        content.Value = GameText.Of("Mail.invited.dialog.message", host, GameConstants.BE_INVITED_LEVEL_LIMIT.Value);
        okLabel.Value = GameText.Of("Mail.invited.dialog.confirm.button");
    }

    private void ShowPrompt()
    {
        Settings.Set(InviteModel.OwnKey(InviteModel.InviteKey), int.CreateSaturating(PlayerInfoModel.Instance.CurrentTimestamp));
        content.Value = GameText.Of("ui_new_invite_friends_reward_funture_panel_01");
        okLabel.Value = GameText.Of("Invite_Ok_button");
        InviteModel.Trigger(2);
    }

    private void Leave(int report)
    {
        DataCollectionManager.Instance.LoadInviteCollection(report, "", "", "");
        Close();
        if (_typeParam != Invited) InviteDialogs.ShowOwnCode();
        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
    }

    public record struct Param(int type);
}
