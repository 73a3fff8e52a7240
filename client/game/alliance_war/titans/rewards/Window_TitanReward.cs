namespace Tessaroon.Client;

/// <summary>What a hunt brings, by the grade of the reward. The row of the titan that is up stands out.</summary>
[Window(WindowType.Window_TitanReward, "Window_Raids/Window_TitanReward", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_TitanReward : UIWindow
{
    [Child("content/Rect_Top/gameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("content/gameButton_ok")] private readonly GameButton GameButton_Ok = null!;
    [Child("content/ScrollView")] private readonly RecyclingList rewardScrollView = null!;

    private readonly List<List<DBonus>> reward = [];

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_Ok.Clicked += Close;
        SetTitanReward();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        rewardScrollView.Show<List<DBonus>, TitanRewardItem>(
            reward, (row, rewards, index) => row.SetItemData(rewards, index + 1), template: "RaidBoxRewardItem");
    }

    /// <summary>Bread, iron and, from the second grade on, zest. The second number of a group is a sleepwalker, others an item.</summary>
    private void SetTitanReward()
    {
        const int SleepwalkerPlace = 1, FirstGradeWithZest = 2;
        foreach (var numbers in GameConstants.TITAN_SERUM_DROP_LIST.Value)
        {
            List<DBonus> row = [One(RootType.RESOURCE, 2), One(RootType.RESOURCE, 3)];
            if (reward.Count + 1 >= FirstGradeWithZest) row.Add(One(RootType.RESOURCE, 7));
            row.AddRange(
                from number in numbers.Index()
                where number.Item != 0
                select One(number.Index == SleepwalkerPlace ? RootType.Zombie : RootType.ITEM, number.Item));
            reward.Add(row);
        }

        static DBonus One(RootType kind, int id) => new() { type = (int)kind, amountType = id, amount = 1 };
    }
}
