namespace Tessaroon.Client;

/// <summary>Shows what a box of the campaign or of the raids held, and what a hero has given back.</summary>
[Window(WindowType.Window_ChapterBoxGetReward, "WorldMap/Window_ChapterBoxGetReward", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_ChapterBoxGetRewardScript : GrantedRewardsWindow
{
    protected override Param? GrantIn(object? data) => base.GrantIn(data) is { DDropInfo.Count: > 0 } grant ? grant : null;

    protected override void Present(Param grant, List<DBonus> rewards)
    {
        titleText.Value = GameText.Of(grant.FromType switch
        {
            FromType.FROM_PVP_BOX => "raid_get_reward_title_001",
            FromType.FROM_RESOLVE_HERO => "titan_hunt_panel_btn_001",
            FromType.FROM_TAROT => "common_rewards_title_txt",
            _ => "get_reward_panel_title_001",
        });

        // What found no room in a store is listed with the amount 0. Other things may have come without an amount.
        var lost = rewards.ToLookup(reward => reward is { type: (int)RootType.RESOURCE, amount: 0 });
        subTitleText.Value = Loot.LineAboutFull(lost[true]);
        stage.Reveal([.. lost[false]]);
    }

    [Scene("rewards/box")]
    private static void ShowScene(SceneContext scene) =>
        scene.ShowWindow(WindowType.Window_ChapterBoxGetReward, new Param(FromType.FROM_STAGE_LEVEL, DDropInfo: MadeUpRewards.Chest));

    /// <summary>Granted rewards and their source. Only the general reward window reads the texts and runs the action.</summary>
    public record struct Param(
        FromType FromType, string? TitleText = null, string? SubTitleText = null, List<DBonus>? DDropInfo = null, Action? Ok = null);
}
