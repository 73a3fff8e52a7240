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

    /// <summary>One of <see cref="TokenNames"/>.</summary>
    public string Token => ConfGameResource.Get(Resource)?.resType ?? "";

    protected long Owned => PlayerModel.Instance.GetTokForString(Token);

    /// <summary>0 where there is none.</summary>
    protected long Limit => PlayerModel.Instance.StoreLimit(Token);

    public void Refresh() => Show(Owned);

    /// <summary>For a window that counts ahead of the server, or behind it.</summary>
    public virtual void Show(long amount)
    {
        var limit = Limit;
        var written = NumHelper.ToNumberString(amount);
        Amount.Value = NamesLimit ? $"{written}/{NumHelper.ToNumberString(limit)}" : written;
        Store?.Value = limit > 0 ? (float)amount / limit : 0;
    }

    protected override void OnAwake()
    {
        if (Get<GameButton>() is { } button) button.Clicked += Explain;
        else Log.Warn("没有找到gamebutton组建，将不会响应点击,显示tips");
    }

    protected virtual void Explain()
    {
        var topic = Resource switch
        {
            ResourceIds.Gems => "Gems",
            ResourceIds.Bread => "Food",
            ResourceIds.Iron => "Iron",
            ResourceIds.People => "Recruits",
            ResourceIds.RaidFlags => "RaidEnergy",
            _ => null,
        };
        var limit = NumHelper.ToNumberString(Limit);
        if (topic is not null) SignTip.Show(Transform, $"ui_tips_title_{topic}", $"ui_tips_content_{topic}", limit);
        else if (SignTip.HelpOn(Resource) is { } help) SignTip.Show(Transform, help.title, help.content);
    }
}
