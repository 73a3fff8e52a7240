namespace Tessaroon.Client;

/// <summary>What the player has of a resource, and how full its store is. A tap explains it.</summary>
public class StockCounter : Component
{
    /// <summary>One of <see cref="ResourceIds"/>.</summary>
    public int Resource;

    public Text Amount = null!;

    /// <summary>For a resource with a store: how full it is.</summary>
    public Slider? Store;

    /// <summary>Writes "48/60".</summary>
    public bool NamesLimit;

    /// <summary>Chooses the texts of the explanation.</summary>
    public HelpPlace Place;

    /// <summary>One of <see cref="TokenNames"/>.</summary>
    public string Token => ConfGameResource.Get(Resource)?.resType ?? "";

    protected long Owned => PlayerModel.Instance.GetTokForString(Token);

    /// <summary>0 where there is none.</summary>
    protected long Limit => PlayerModel.Instance.StoreLimit(Token);

    protected long Shown { get; private set; }

    public void Refresh() => Show(Owned);

    /// <summary>For a window that counts ahead of the server, or behind it.</summary>
    public virtual void Show(long amount)
    {
        Shown = amount;
        var limit = Limit;
        var written = NumHelper.ToNumberString(amount);
        Amount.Value = NamesLimit ? GameText.Of("raids_rank_panel_desc_002", written, NumHelper.ToNumberString(limit)) : written;
        Store?.Value = limit > 0 ? (float)amount / limit : 0;
    }

    protected override void OnAwake()
    {
        if (Get<GameButton>() is { } button) button.Clicked += Explain;
        else Log.Warn("没有找到gamebutton组建，将不会响应点击,显示tips");
    }

    private void Explain()
    {
        if (ResourceHelp.Of(Resource, Place) is not var (title, text)) return;
        var limit = Limit;

        // Most texts on stored goods end with the room for them, and need not hear it twice.
        var isNamed = limit < 1 || text.Contains(NumHelper.ToNumberString(limit), StringComparison.Ordinal);
        var key = isNamed ? "main_amount" : "main_amount_of";
        if (Store is not null && Shown >= limit) key = "main_amount_full";
        SignTip.ShowState(Transform, title, GameText.Of(key, NumHelper.ToExactString(Shown), NumHelper.ToExactString(limit)), text);
    }
}
