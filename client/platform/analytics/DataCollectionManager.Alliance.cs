namespace Tessaroon.Client;

public sealed partial class DataCollectionManager
{
    private const int AllianceEntered = 90000;

    /// <summary>The player has founded or joined an alliance.</summary>
    public void AllianceDataCollection()
    {
        var player = PlayerModel.Instance;
        SendNumbers(
            ConfAllianceData.Get(AllianceEntered),
            [
                ("castleLevel", HomeModel.Instance.StrongholdLevel), ("pveRemainingEnergy", player.PveEnergy),
                ("pvpRemainingEnergy", player.RaidEnergy), ("normalMissionProcess", player.NormalMissionId),
                ("diamondBalance", int.CreateSaturating(player.Gem)),
            ]);
    }
}
