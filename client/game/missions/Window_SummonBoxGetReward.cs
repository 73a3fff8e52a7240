using Grant = Tessaroon.Client.Window_ChapterBoxGetRewardScript.Param;

namespace Tessaroon.Client;

/// <summary>The general reward window: what a chest, a video or a gift has brought. <see cref="RewardPopUp"/> opens it.</summary>
[Window(WindowType.Window_SummonBoxGetReward, "Window_Summon/Window_SummonBoxGetReward", Level = 2)]
public sealed class Window_SummonBoxGetReward : GrantedRewardsWindow
{
    private const int MostFlyingIcons = 10;

    protected override Grant? GrantIn(object? data) =>
        data is Param own ? new((FromType)own.FromType, own.TitleText, own.SubTitleText, own.DDropInfo, own.Ok) : base.GrantIn(data);

    protected override bool Takes(object data) => data is Param or Grant;

    protected override void Present(Grant grant, List<DBonus> rewards)
    {
        titleText.Value = grant.FromType switch
        {
            FromType.FROM_GIFT or FromType.FROM_TAROT => GameText.Of("common_rewards_title_txt"),
            FromType.FROM_DIAMOND_GIFT_BAG or FromType.FROM_ALLIANCEWAR when grant.TitleText is { } own => own,
            FromType.FROM_REWARD_VIDEO or FromType.FROM_REWARD_VIDEO_WATCH_TOWER or FromType.FROM_USE_CODE_GIFT =>
                GameText.Of("video_panel_title_001"),
            FromType.FROM_SevenDaily => GameText.Of("signIn7_14"),
            _ => GameText.Of("reward_title"),
        };
        subTitleText.Value = grant.FromType switch
        {
            FromType.FROM_ALLIANCEWAR => grant.SubTitleText ?? "",
            FromType.FROM_REWARD_VIDEO_WATCH_TOWER or FromType.FROM_USE_CODE_GIFT => GameText.Of("ad_key9"),
            _ => GameText.Of("get_reward_panel_desc_001"),
        };
        if (grant.FromType == FromType.FROM_DIAMOND_GIFT_BAG) stage.ShowAtOnce(rewards);
        else stage.Reveal(rewards);
    }

    // The action comes last, so that it may open this window again.
    protected override void OnClickButtonOk()
    {
        var ok = Shown.Ok;
        base.OnClickButtonOk();
        EventHelper.Do(ok);
    }

    protected override void OnClose()
    {
        MessageQueueManager.Instance.CheckMessageQueue(Id);
        NotificationManager.Instance.Notify(ApplicationCMD.REFRESH_SUMMON_BUTTON);
        if (Shown is { FromType: FromType.From_Exp_Item_Product, DDropInfo: { } rewards }
            && rewards.FindAll(reward => (RootType)reward.type == RootType.ExpItem) is [_, ..] flying)
        {
            ResourceHarvestManager.Instance.PlayExpItem(eHarvestTarget.ExpItem, flying, MostFlyingIcons);
        }

        base.OnClose();
    }

    [Scene("rewards/general")]
    private static void ShowScene(SceneContext scene) =>
        scene.ShowWindow(WindowType.Window_SummonBoxGetReward, new Grant(FromType.FROM_GIFT, DDropInfo: MadeUpRewards.Chest));

    [Scene("rewards/at-once")]
    private static void ShowGiftBag(SceneContext scene) => scene.ShowWindow(
        WindowType.Window_SummonBoxGetReward,
        new Grant(FromType.FROM_DIAMOND_GIFT_BAG, "Starter pack", DDropInfo: MadeUpRewards.EveryKind));

    /// <summary>As <see cref="Grant"/>, which the window takes as well, with the source as a number.</summary>
    public readonly record struct Param(int FromType, string? TitleText, string? SubTitleText, List<DBonus>? DDropInfo, Action? Ok);
}
