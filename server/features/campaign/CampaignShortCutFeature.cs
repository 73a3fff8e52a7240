/*
 * Marks levels as won without a fight or its energy, by two commands and a step that equips a
 * grown player. "win" goes through WinLevel and so pays rewards, while "reach" and Grow use Pass,
 * which only marks. Each ends by reporting the progress, because there is no fight result to tell
 * the client of the passed levels.
 */
namespace Tessaroon.Server;

/// <summary>Short cuts for looking and testing: levels that are won without a fight.</summary>
internal sealed class CampaignShortCutFeature : IFeature
{
    private const int GrownLevel = 908, GrownBoxes = 7, GrownTickets = 12;

    public void Register(Registry on)
    {
        on.Grow(LoginStage.Campaign, Grow);
        on.Command("win", "LEVEL", "wins one level with its rewards, such as 101, the lookout 311 or the area 9002", (player, words) =>
        {
            player.WinLevel(LevelOf(words).sn);
            player.ReportProgress();
        });
        on.Command("reach", "LEVEL", "passes the road up to and including a level, without rewards", (player, words) =>
        {
            Pass(player, LevelOf(words).sn, withLookouts: false);
            player.ReportProgress();
        });
    }

    private static ConfLevelInfo LevelOf(Arguments words) => GameRows.Shipped.Get<ConfLevelInfo>(words.Number<int>())
        ?? throw new FormatException("LEVEL is chapter × 100 + stage, or 9000 + area.");

    /// <summary>One box is left, to be found on the map.</summary>
    private static void Grow(Player player)
    {
        Pass(player, GrownLevel, withLookouts: true);
        player.Get<CampaignProgress>().Boxes.UnionWith(Enumerable.Range(1, GrownBoxes));
        // Tops up to 12 tickets: a player with 5 gets 7, and one with 12 or more gets none.
        if (GrownTickets - player.ItemCount(ItemIds.ExpressTicket) is > 0 and var missing) player.GiveItem(ItemIds.ExpressTicket, missing);

        player.ReportProgress();
    }

    private static void Pass(Player player, int last, bool withLookouts)
    {
        // Keys are chapter × 100 + stage, so 203 takes in chapter 1 as well as the first three
        // stages of chapter 2.
        var road = GameRows.Shipped.Of<ConfLevelInfo>().Where(level => level.chapter > 0 && level.sn <= last);
        foreach (var level in road.Where(level => withLookouts || level.type != LevelTypes.Lookout)) player.MarkWon(level);
    }
}
