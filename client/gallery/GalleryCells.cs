/*
 * Fills a page with reward cells, award items and costs, each made by the game's own item scripts.
 * A made-up player is logged in before the page is shown, because the costs and counters look at
 * what the player owns. The reward box plays once at the start and again on request. The fly
 * button sends gems to the counter, and Collect then raises the player's total.
 */
namespace Tessaroon.Client;

/// <summary>The cells of every kind of reward, a reward box, and counters that follow the player.</summary>
public sealed class GalleryCells
{
    private const string List = "Window/List/Viewport/Content/";
    private const int Handful = 25;

    [Child(List + "Reveal/Box")] private readonly BoxRewardScript box = null!;
    [Child(List + "Reveal/Again")] private readonly GameButton again = null!;
    [Child(List + "Reveal/Window")] private readonly GameButton window = null!;
    [Child(List + "Kinds/Image/Cells")] private readonly SceneObject kinds = null!;
    [Child(List + "Awards/Cells")] private readonly SceneObject awards = null!;
    [Child(List + "Costs/Cells")] private readonly SceneObject costs = null!;
    [Child(List + "Counters/Fly")] private readonly GameButton fly = null!;
    [Child(List + "Counters/Row/Gem")] private readonly Transform gems = null!;

    private GalleryCells(SceneContext scene)
    {
        scene.Boot();
        // The bag gets three of item 2003, and the first cost below asks for two of them.
        new MadeUpPlayer { Bag = { [2003] = 3 } }.LogIn();
        scene.Show("Gallery/Cells").Bind(this);
        again.Clicked += Reveal;
        window.Clicked += () => RewardAnnouncer.Instance.Announce(MadeUpRewards.EveryKind);
        // Both positions are read at the click, so the flight fits wherever the list has been
        // scrolled to.
        fly.Clicked += () => CommonFlyManager.Instance.Play(
            fly.Transform.WorldPosition, gems.WorldPosition, (int)RootType.RESOURCE, ResourceIds.Gems, Handful / 5, 5, Collect);
        Reveal();

        var rewards = MadeUpRewards.EveryKind;
        foreach (var reward in rewards) UIItem.Create((RootType)reward.type, reward.amountType, reward.amount, kinds, CellTemplates.Reward);
        // The slice needs at least seven rewards. The fourth is full size and each step away from
        // it takes off 0.15, so the first and last are drawn at 0.55.
        foreach (var (i, reward) in rewards[..7].Index())
            AwardItemScript1.Create(awards).SetItemData(reward.type, reward.amountType, reward.amount, 1 - MathF.Abs(i - 3) * 0.15f);

        ItemBoxScript.GetItem(costs).Init(new(2003, 2, IconType.Item), ShowTextType.ShowHaveAndNeed);
        ItemBoxScript.GetItem(costs).Init(new(9002, 5, IconType.Item), ShowTextType.ShowHaveAndNeed);
        ItemBoxScript.GetItem(costs).Init(new(3, 250_000, IconType.Token), ShowTextType.ShowNeed);
        ItemBoxScript.GetItem(costs).Init(new(9403, 1, IconType.Item), ShowTextType.ShowNeed, isGray: true);
        AwardForMission.GetAwardForMission(costs).Init(new(2, 500, IconType.Token));
        AwardForMission.GetAwardForMission(costs).Init(new(4001, 2, IconType.Item));
    }

    [Scene("gallery/cells", Icon = "icons/ChestGoldOpen", Rank = 14)]
    public static void Show(SceneContext scene) => _ = new GalleryCells(scene);

    /// <summary>
    /// Sends a new total, not a difference, through the handler for player updates. The total is
    /// read when this runs, so repeated flights add up, and one too large for an int becomes the
    /// largest int.
    /// </summary>
    private static void Collect() =>
        SCAccountHandler.OnSCHumanUpdate(new() { human = new() { diamond = int.CreateSaturating(PlayerModel.Instance.Gem + Handful) } });

    private void Reveal() => box.Play(MadeUpRewards.EveryKind);
}
