namespace Tessaroon.Server;

/// <summary>Shows the result of a war until its reward is taken, and opens the chest.</summary>
internal sealed class WarRewardFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, Remind);
        on.Deed<AllianceLeft>((player, _) => WarRewards.SendAsLetter(player));
        on.Request<CSObtainCountReward>(Collect, (_, code) => new SCObtainCountReward { result = false, errorCode = code });
        on.Request<CSObtainChestReward>(OpenChest, (_, code) => new SCObtainChestReward { result = false, errorCode = code });
    }

    private static void Remind(Player player)
    {
        if (player.Get<WarPart>().Result is { } result) player.Push(MessageCodec.Read<SCLeagueWarReward>(result.Message));
    }

    private static void Collect(Player player, CSObtainCountReward request)
    {
        WarRewards.Collect(player);
        player.Push(new SCObtainCountReward { result = true });
    }

    private static void OpenChest(Player player, CSObtainChestReward request)
    {
        player.Push(new SCObtainChestReward { result = true, dropInfo = WarRewards.OpenChest(player), joinPercent = 100 });
        player.Push(WarReports.Update(player));
    }
}
