namespace Tessaroon.Client;

public sealed partial class SCAccountHandler
{
    private const int RenamePrice = 500;
    private const int SharingReward = 50;

    /// <summary>The platform and the tutorial report a new name through it too.</summary>
    public static void OnChangeNameSuccess()
    {
        if (Window_ChangeNameScript.Name is { } name) Player.SetUserName(name);
        Window_ChangeNameScript.Name = null;
        Events.Notify(ApplicationCMD.CHANGE_PLAYER_INFO);
        if (Player.FreeCnTimes < 1) SDKManager.Instance.CurrencyChange(-RenamePrice, "ChangeName");
        WindowManager.HideWindow(WindowType.Window_ChangeName);
        WindowManager.HideWindow(WindowType.Window_SetName);
        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
    }

    /// <summary>The refused name is forgotten, or the next success would put it on.</summary>
    public static void OnChangeNameFailed(NameFault fault)
    {
        Window_ChangeNameScript.Name = null;
        TipManager.Instance.ShowErrorTip(NameField.KeyOf(fault));
    }

    [Receives]
    public void OnSCChangeName(SCChangeName message)
    {
        if (message.result) OnChangeNameSuccess();
        else OnChangeNameFailed((NameFault)message.errorCode);
    }

    [Receives]
    public void OnSCChangeAvatar(SCChangeAvatar message)
    {
        if (Granted(message.result)) Events.Notify(ApplicationCMD.CHANGE_PLAYER_INFO);
    }

    [Receives]
    public void OnSCSaveClientSet(SCSaveClientSet message)
    {
        if (message.result) Log.Info("SCSaveClientSet Succeed");
    }

    [Receives]
    public void OnSCPushTopics(SCPushTopics message)
    {
        PlayerInfoModel.Instance.NewTopics(message.newTopics);
        PlayerInfoModel.Instance.CancelTopics(message.cancelTopics);
        foreach (var topic in Topics(message.newTopics)) SDKManager.Instance.SubScriptToTopic(topic);
        foreach (var topic in Topics(message.cancelTopics)) SDKManager.Instance.UnSubScriptToTopic(topic);

        static string[] Topics(string list) => list.Split(',', StringSplitOptions.RemoveEmptyEntries);
    }

    [Receives]
    public void OnSCObtainFacebookReward(SCObtainFacebookReward message)
    {
        if (!Granted(message.result)) return;
        SDKManager.Instance.CurrencyChange(SharingReward, "FACKBOOK");
        Events.Notify(ApplicationCMD.SDK_GETFACEBOOK_AWARD);
    }

    /// <summary>Received so that a patch can give it work.</summary>
    [Receives]
    public void OnSCCanBuyVip(SCCanBuyVip message) { }

    [Receives]
    public void OnSCObtainVipDailyReward(SCObtainVipDailyReward message)
    {
        if (Granted(message.result)) ShopModel.Instance.SCObtainVipDailyReward(message);
    }

    [Receives]
    public void OnSCGameRate(SCGameRate message)
    {
        var isOpen = message.rateRecord == (int)RatingAnswer.None;
        if (isOpen) MessageQueueManager.Instance.AddMessage(MessageQueueType.Rate, false);
    }

    [Receives]
    public void OnSCHumanBaninfoUpdate(SCHumanBaninfoUpdate message)
    {
        BanModel.Instance.SCHumanBaninfoUpdate(message);
        var now = PlayerInfoModel.Instance.CurrentTimestampMiSecond;
        var ban = message.baninfos.Find(each => each.banType == (int)BanType.ACCOUNT);
        if (ban is null || (ban.banTime != BanModel.Permanent && ban.banTime <= now)) return;

        Flows.AwaitPlayer();
        WaitManager.Instance.Remove();
        WindowManager.ShowWindow(WindowType.Window_TwiceNotarizeBan, new Window_TwiceNotarizeBanScript.Param(ban.banReason, ban.banTime));
    }
}
