namespace Tessaroon.Rows;

/// <summary>The analytics events of city, alliance, raids, films and the tutorial.</summary>
internal sealed class PlayEventRows : RowSet
{
    protected override void Write()
    {
        Add(new ConfBuildingUpgradeData { sn = 20001, type = "city", key = "hall_rose" });
        Add(new ConfRaidData { sn = 70000, type = "raid", key = "raid_ended" });
        Add(new ConfAllianceData { sn = 90000, type = "alliance", key = "alliance_entered" });
        Add(new ConfMopubVideoAD { sn = 460008, type = "advert", key = "film_failed" });
        Add(new ConfGuideData { sn = GuideSteps.First, type = "tutorial", key = "tutorial_begun" });
        Add(new ConfGuideData { sn = GuideSteps.SkipQuestion, type = "tutorial", key = "tutorial_skipped" });
        Add(new ConfGuideData { sn = GuideSteps.Last, type = "tutorial", key = "tutorial_finished" });
    }
}
