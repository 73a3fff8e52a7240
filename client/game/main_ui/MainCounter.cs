namespace Tessaroon.Client;

/// <summary>One amount of the main interface. It rolls to what the server says, but not ahead of the icons that fly to it.</summary>
public sealed class MainCounter : Component
{
    private const float RollSeconds = 0.45f;

    /// <summary>Buildings and the level set the limits.</summary>
    private static readonly string[] OtherNews =
    [
        ApplicationCMD.REFRESH_TOKEN, ApplicationCMD.SCHumanUpdate, ApplicationCMD.SET_BUILDING, ApplicationCMD.CONVERT_SUCESS_ADD,
    ];

    /// <summary>A key of <see cref="ConfGameResource"/>.</summary>
    public int Resource;

    /// <summary>What the icons that land here report.</summary>
    public eHarvestType Harvest;

    public eHarvestTarget Target;

    /// <summary>Writes "48/60".</summary>
    public bool NamesLimit;

    /// <summary>For a resource with a store: how full it is.</summary>
    public Slider? Store;

    /// <summary>Shows while the store takes no more.</summary>
    public SceneObject? FullSign;

    public Text Amount = null!;

    private Tween? roll;
    private long shown, goal, limit;
    private int? staleSince;

    private static PlayerModel Player => PlayerModel.Instance;
    private ConfGameResource? Row => ConfGameResource.Get(Resource);
    private long Owned => Player.GetTokForInt(Resource);

    /// <summary>0 where there is none.</summary>
    private long Limit => Player.StoreLimit(Row?.resType);

    private bool AwaitsIcons => Harvest != eHarvestType.None && ResourceHarvestManager.Instance.IsFlyingTo(Target) && Owned > goal;

    protected override void OnAwake()
    {
        Get<GameButton>()!.Clicked += Explain;
        Player.OnTokenChange += MarkStale;
        foreach (var news in OtherNews) NotificationManager.Instance.Add(news, MarkStale);
        NotificationManager.Instance.Listen<eHarvestType, long, bool>(ApplicationCMD.HarvestResAnimCallback, OnIconLanded);
    }

    // What changed while it was hidden, perhaps the whole player, is no news.
    protected override void OnEnable()
    {
        roll?.Kill();
        goal = Owned;
        limit = Limit;
        Write(goal);
    }

    // A frame late, because icons that were announced together with the new amount set off with the next pump.
    protected override void OnLateFrame()
    {
        if (staleSince is null || staleSince == Time.FrameCount || AwaitsIcons) return;
        staleSince = null;
        limit = Limit;
        RollTo(Owned);
    }

    private void MarkStale() => staleSince ??= Time.FrameCount;

    private void OnIconLanded(eHarvestType type, long carried, bool isLast)
    {
        if (type == Harvest && SceneObject.ActiveInHierarchy) RollTo(isLast ? Owned : Math.Min(goal + carried, Owned));
    }

    private void RollTo(long amount)
    {
        Write(shown);
        if (amount == goal) return;
        roll?.Kill();
        roll = Tweens.Counter(this, shown, goal = amount, RollSeconds, Write).Unscaled();
    }

    private void Write(long amount)
    {
        shown = amount;
        var written = NumHelper.ToNumberString(amount);
        Amount.Value = NamesLimit ? $"{written}/{NumHelper.ToNumberString(limit)}" : written;
        Store?.Value = limit > 0 ? (float)amount / limit : 0;
        FullSign?.Active = limit > 0 && amount >= limit;
    }

    private void Explain()
    {
        var owned = Owned;
        var most = Limit;
        var key = most == 0 ? "main_amount" : owned >= most && FullSign is not null ? "main_amount_full" : "main_amount_of";
        var state = CommonUtil.TextOf(key, NumHelper.ToExactString(owned), NumHelper.ToExactString(most));
        MainTips.Explain(Transform, CommonUtil.TextOf(Row?.name), state, MainTips.HelpOn(Resource));
    }
}
