namespace Tessaroon.Client;

/// <summary>The medal ranks from the highest down, each with what its box holds. It opens at the player's own.</summary>
[Window(WindowType.Window_RaidBoxReward)]
public sealed class Window_RaidsBoxReward : UIWindow
{
    [Child("content/Rect_Top/gameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("content/gameButton_ok")] private readonly GameButton GameButton_Ok = null!;
    [Child("content/ScrollView")] private readonly RecyclingList rewardScrollView = null!;

    private static List<ConfRaidRank> Ranks => ConfRaidRank.array;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_Ok.Clicked += Close;
        rewardScrollView.Init(0, OnGetItemByIndex);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        rewardScrollView.SetCount(Ranks.Count);
        rewardScrollView.MoveTo(Ranks.Count - PlayerModel.Instance.MedalLevel);
    }

    private static RecyclingItem? OnGetItemByIndex(RecyclingList list, int index)
    {
        if (Ranks.ElementAtOrDefault(Ranks.Count - 1 - index) is not { } rank) return null;
        var row = list.NewItem(nameof(RaidBoxRewardItem));
        row.Get<RaidBoxRewardItem>()!.SetItemData(rank, index);
        return row;
    }
}
