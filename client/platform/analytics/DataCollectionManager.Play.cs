/*
 * Reports castle upgrades, the alliance and raids, all through SendFields and on to SendValues,
 * which drops an event without a row and writes its values as texts. The upgrade and the alliance
 * look up a fixed row, while a raid's row is named by the caller. The alliance event takes no
 * arguments: it reads its figures from the models at the moment of the call.
 */
namespace Tessaroon.Client;

// The events of city, alliance and raids.
public sealed partial class DataCollectionManager
{
    /// <summary>The row of <see cref="ConfRaidData"/> for a raid that has ended.</summary>
    public const int RaidEnded = 70000;

    private const int HallRose = 20001, AllianceEntered = 90000;

    public void BuildingUpgradeDataCollection(int castlePrimitiveLevel, int castleChangedLevel) => SendFields(
        ConfBuildingUpgradeData.Get(HallRose), ("castlePrimitiveLevel", castlePrimitiveLevel), ("castleChangedLevel", castleChangedLevel));

    public void AllianceDataCollection()
    {
        var player = PlayerModel.Instance;
        SendFields(
            ConfAllianceData.Get(AllianceEntered),
            ("castleLevel", HomeModel.Instance.StrongholdLevel),
            ("pveRemainingEnergy", player.PveEnergy),
            ("pvpRemainingEnergy", player.RaidEnergy),
            ("normalMissionProcess", WorldMapModel.Instance.PassNomalLevelIds.Count),
            ("diamondBalance", player.Gem));
    }

    /// <summary>
    /// All ten arguments are ints, so a swapped pair compiles unnoticed. The order is attacker
    /// before attacked, then trophy before rank, then Primitive before Changed.
    /// </summary>
    public void RaidDataCollection(
        int sn, int attackPlayerPrimitiveTrophy, int attackPlayerChangedTrophy, int attackPlayerPrimitiveRank, int attackPlayerChangedRank,
        int attackedPlayerPrimitiveTrophy, int attackedPlayerChangedTrophy, int attackedPlayerPrimitiveRank, int attackedPlayerChangedRank,
        int battleResult) => SendFields(
            ConfRaidData.Get(sn),
            ("attackPlayerPrimitiveTrophy", attackPlayerPrimitiveTrophy),
            ("attackPlayerChangedTrophy", attackPlayerChangedTrophy),
            ("attackPlayerPrimitiveRank", attackPlayerPrimitiveRank),
            ("attackPlayerChangedRank", attackPlayerChangedRank),
            ("attackedPlayerPrimitiveTrophy", attackedPlayerPrimitiveTrophy),
            ("attackedPlayerChangedTrophy", attackedPlayerChangedTrophy),
            ("attackedPlayerPrimitiveRank", attackedPlayerPrimitiveRank),
            ("attackedPlayerChangedRank", attackedPlayerChangedRank),
            ("battleResult", battleResult));

    /// <summary>
    /// T becomes object here, so one call can mix types; the text that SendValues makes of a boxed
    /// 5 is still "5".
    /// </summary>
    private static void SendFields(IConfRow? row, params (string Name, object Value)[] fields) => SendValues(row, fields);
}
