namespace Tessaroon.Client;

// The events of city, alliance, raids, films and summons.
public sealed partial class DataCollectionManager
{
    /// <summary>The row of <see cref="ConfRaidData"/> for a raid that has ended.</summary>
    public const int RaidEnded = 70000;

    private const int HallRose = 20001, AllianceEntered = 90000, FailedFilm = 460008;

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

    public void SummonDataCollection(
        int sn, int summonSn, int summonGroupId, int summonTroopGroupId, int summonDiamondOrToken, int summonGuide,
        int summonSpecialWeigh) => SendFields(
            ConfSummonData.Get(sn),
            ("summonSn", summonSn),
            ("summonGroupId", summonGroupId),
            ("summonTroopGroupId", summonTroopGroupId),
            ("summonDiamondOrToken", summonDiamondOrToken),
            ("summonGuide", summonGuide),
            ("summonSpecialWeigh", summonSpecialWeigh),
            ("diamondBalance", PlayerModel.Instance.Gem));

    public void LoadMopubCollection(int sn, string res, string error) =>
        SendFields(ConfMopubVideoAD.Get(sn), sn == FailedFilm ? [("adid", res), ("reason", error)] : [("adid", res)]);

    private static void SendFields(IConfRow? row, params (string Name, object Value)[] fields) => SendValues(row, fields);
}
