namespace Tessaroon.Client;

/// <summary>One amount of the main interface. It rolls to what the server says, but not ahead of the icons that fly to it.</summary>
public sealed class MainCounter : StockCounter
{
    private const float RollSeconds = 0.45f;

    /// <summary>Buildings and the level set the limits.</summary>
    private static readonly string[] OtherNews =
    [
        ApplicationCMD.REFRESH_TOKEN, ApplicationCMD.SCHumanUpdate, ApplicationCMD.SET_BUILDING, ApplicationCMD.CONVERT_SUCESS_ADD,
    ];

    /// <summary>What the icons that land here report.</summary>
    public eHarvestType Harvest;

    public eHarvestTarget Target;

    /// <summary>Shows while the store takes no more.</summary>
    public SceneObject? FullSign;

    private Tween? roll;
    private long goal;
    private int? staleSince;

    private bool AwaitsIcons => Harvest != eHarvestType.None && ResourceHarvestManager.Instance.IsFlyingTo(Target) && Owned > goal;

    public override void Show(long amount)
    {
        base.Show(amount);
        var limit = Limit;
        FullSign?.Active = limit > 0 && amount >= limit;
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        PlayerModel.Instance.OnTokenChange += MarkStale;
        foreach (var news in OtherNews) NotificationManager.Instance.Add(news, MarkStale);
        NotificationManager.Instance.Listen<eHarvestType, long, bool>(ApplicationCMD.HarvestResAnimCallback, OnIconLanded);
    }

    // What changed while it was hidden, perhaps the whole player, is no news.
    protected override void OnEnable()
    {
        roll?.Kill();
        goal = Owned;
        Show(goal);
    }

    // A frame late, because icons that were announced together with the new amount set off with the next pump.
    protected override void OnLateFrame()
    {
        if (staleSince is null || staleSince == Time.FrameCount || AwaitsIcons) return;
        staleSince = null;
        RollTo(Owned);
    }

    private void MarkStale() => staleSince ??= Time.FrameCount;

    private void OnIconLanded(eHarvestType type, long carried, bool isLast)
    {
        if (type == Harvest && SceneObject.ActiveInHierarchy) RollTo(isLast ? Owned : Math.Min(goal + carried, Owned));
    }

    private void RollTo(long amount)
    {
        Show(Shown);
        if (amount == goal) return;
        goal = amount;
        roll?.Kill();
        roll = Tweens.Counter(this, Shown, goal, RollSeconds, Show).Unscaled();
    }
}
