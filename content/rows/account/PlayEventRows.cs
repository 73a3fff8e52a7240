namespace Tessaroon.Rows;

/// <summary>The analytics events of city, alliance, raids, missions and the tutorial.</summary>
internal sealed class PlayEventRows : RowSet
{
    protected override void Write()
    {
        Add(new ConfBuildingUpgradeData { sn = 20001, type = "city", key = "hall_rose" });
        Add(new ConfTaskData { sn = 60100, type = "mission", key = "chest_mission_done" });
        Add(new ConfTaskData { sn = 60101, type = "mission", key = "chest_mission_claimed" });
        Add(new ConfTaskData { sn = 60200, type = "mission", key = "mission_done" });
        Add(new ConfTaskData { sn = 60201, type = "mission", key = "mission_claimed" });
        Add(new ConfRaidData { sn = 70000, type = "raid", key = "raid_ended" });
        Add(new ConfAllianceData { sn = 90000, type = "alliance", key = "alliance_entered" });
        Add(new ConfMopubVideoAD { sn = 460008, type = "advert", key = "film_failed" });
        Add(new ConfGuideData { sn = 1, type = "tutorial", key = "tutorial_begun" });
        Add(new ConfGuideData { sn = 2, type = "tutorial", key = "tutorial_named" });
        Add(new ConfGuideData { sn = 3, type = "tutorial", key = "tutorial_finished" });
    }
}
