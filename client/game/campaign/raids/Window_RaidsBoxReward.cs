namespace Tessaroon.Client;

/// <summary>The medal ranks from the highest down, each with what its box holds. It opens at the player's own.</summary>
[Window(WindowType.Window_RaidBoxReward, "Window_Raids/Window_RaidsBoxReward", Level = 2)]
public sealed class Window_RaidsBoxReward : UIWindow
{
    [Child("content/Rect_Top/gameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("content/gameButton_ok")] private readonly GameButton GameButton_Ok = null!;
    [Child("content/ScrollView")] private readonly RecyclingList rewardScrollView = null!;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_Ok.Clicked += Close;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        rewardScrollView.Show<ConfRaidRank, RaidBoxRewardItem>(
            [.. ConfRaidRank.array.AsEnumerable().Reverse()], (row, rank, index) => row.SetItemData(rank, index),
            template: nameof(RaidBoxRewardItem));
        rewardScrollView.MoveTo(ConfRaidRank.array.Count - PlayerModel.Instance.MedalLevel);
    }
}
