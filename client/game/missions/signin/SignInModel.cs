namespace Tessaroon.Client;

/// <summary>The week of sign-in gifts. A gift's <c>sn</c> is the drop that it pays, its <c>level</c> its day.</summary>
public sealed class SignInModel : Singleton<SignInModel>, ISessionState
{
    public List<DNewPlayerGiftInfo> Gifts { get; private set; } = [];

    /// <summary>When the server's next day begins, in Unix milliseconds.</summary>
    public long NextDay { get; private set; }

    public DNewPlayerGiftInfo? Ready => Gifts.Find(gift => gift.state == (int)GiftState.Ready);

    /// <summary>The hero who comes with the week's last gift. Only the first week has one.</summary>
    public ConfContractHero? Hero =>
        Gifts is [.., var last] && DropHelper.GetDropInfo(last.sn).Find(reward => reward.type == (int)RootType.HERO) is { } hero
            ? ConfContractHero.Get(hero.amountType)
            : null;

    public void Take(SCNewPlayerGiftInfoMessage report)
    {
        var isFirstReport = Gifts.Count == 0;
        Gifts = report.gifts;
        NextDay = report.timeout;
        RedDotManager.Instance.SetPoint(RedDotType.SignIn, Ready is null ? 0 : 1);
        NotificationManager.Instance.Notify(ApplicationCMD.UPDATE_DAILY_INFO);
        if (isFirstReport) Window_SignInPop.QueueIfNew();
    }

    public void Collect()
    {
        if (Ready is { } gift) Net.Send(new CSNewPlayerGiftGainMessage { sn = gift.sn }, true);
        else TipManager.Instance.ShowErrorTip("signin_taken");
    }

    public void OnSessionEnded()
    {
        Gifts = [];
        NextDay = 0;
    }
}
