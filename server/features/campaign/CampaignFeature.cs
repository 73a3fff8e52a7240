/*
 * Reports won levels and taken boxes at login, sweeps levels that the player has already won, and
 * pays out each chapter's box once. Both requests check the level or chapter first, then charge
 * the player or mark the box, and only then grant the loot that their answer lists.
 */
namespace Tessaroon.Server;

/// <summary>The progress at login, sweeps, and the boxes of the chapters.</summary>
internal sealed class CampaignFeature : IFeature
{
    public void Register(Registry on)
    {
        on.NewPlayer(player => player.KeepOpenAreas());
        on.Login(LoginStage.Campaign, player => player.ReportProgress());
        on.Request<CSSweepStageLevel>(Sweep, refused: request => new SCSweepStageLevel { result = false, levelId = request.levelId });
        on.Request<CSObtainChapterBoxReward>(
            OpenBox, refused: request => new SCObtainChapterBoxReward { result = false, chapterId = request.chapterId });
    }

    private static void Sweep(Player player, CSSweepStageLevel request)
    {
        var level = GameRows.Shipped.Get<ConfLevelInfo>(request.levelId);
        Refusal.Unless(level is { dropID: > 0 } && request.amount > 0);
        Refusal.Unless(player.HasWon(level.sn), CampaignRefusals.NotWon);
        // The amount comes from the client, so the product is taken as a long: 6 energy for
        // 1,000,000,000 runs would not fit an int.
        player.Pay(ResourceIds.Energy, (long)level.energy * request.amount);
        // Refuses if there are fewer tickets than runs, so the rolls below cannot outnumber the
        // tickets paid.
        player.TakeItem(ItemIds.ExpressTicket, request.amount);

        List<Reward> loot = [.. Enumerable.Range(0, request.amount).SelectMany(_ => Drops.Roll(level.dropID, player.Dice))];
        player.Push(new SCSweepStageLevel
        {
            result = true, levelId = level.sn, dropInfo = player.GrantLoot(loot, RewardSource.Level),
        });
        player.Did(new LevelWon(level.sn, IsFirst: false, request.amount));
    }

    private static void OpenBox(Player player, CSObtainChapterBoxReward request)
    {
        var chapter = GameRows.Shipped.Get<ConfChapterList>(request.chapterId);
        Refusal.Unless(chapter is not null && player.HasWon(chapter.chapterBoxUnlock), CampaignRefusals.BoxLocked);
        // Add returns false for a box that is already in the set, so a second request is refused
        // before anything is granted.
        Refusal.Unless(player.Get<CampaignProgress>().Boxes.Add(chapter.sn), CampaignRefusals.BoxEmpty);

        player.Push(new SCObtainChapterBoxReward
        {
            result = true, chapterId = chapter.sn, dropInfo = player.GrantDrop(chapter.chapterBoxDropID, RewardSource.ChapterBox),
        });
    }
}
