/*
 * Writes four short guides, the triggers for three of them and a hint about the map. The steps of
 * a guide are linked by their order, and End cuts the chain so that the next guide does not hang
 * on to the last one. SafePoint is not set here, so the steps carry 0 as their place of return.
 */
namespace Tessaroon.Rows;

/// <summary>The short guides after the first tutorial, what sets them off, and the hint for who hesitates.</summary>
internal sealed class LaterGuideRows : GuideRowSet
{
    /// <summary>
    /// Kinds of trigger. The first and last go with a levelId, HallReached with a cityLevel.
    /// </summary>
    private const int AfterFight = 3, HallReached = 5, BeforeFight = 6;
    /// <summary>
    /// SecondLevel is a fight, 102, unlike the constant of that name in FirstGuideRows, which is a
    /// level of the player.
    /// </summary>
    private const int SecondLevel = 102, ThirdLevel = 103, LevelPage = 1302, MapHint = 1;

    protected override void Write()
    {
        // A tap on the line itself leads on at once.
        var line = Step(GuideSteps.Question, GuideSteps.LookAt);
        Aim(line, window: 0, "MissionLine/Plate");
        Say(line, Lia, ("Questions? The mission line down there knows what is next.",
            "Fragen? Die Auftragszeile da unten weiß, was dran ist."), Placing.Tall);
        End();

        Talk(GuideSteps.LaterFights, Basko,
            ("A welder is stuck behind the sleepwalkers, boss. Off we go!", "Hinter den Schlafwandlern steckt ein Schweißer fest. Los, Boss!"));
        Add(new ConfTriggerGuide { sn = 1, Type = BeforeFight, levelId = SecondLevel, guideId = GuideSteps.LaterFights });
        End();

        Talk(GuideSteps.NewHero, Odo,
            ("There is room in your team, boss. Tap me in.", "Im Team ist noch Platz, Boss. Tipp mich rein."));
        // The steps of a guide count up from its first number, and the trigger names that first
        // one.
        var team = Tap(GuideSteps.NewHero + 1, LevelPage, "Window/Team/Edit", ends: true);
        team.arrowRotate = FromLeft;
        Do(team, "Favour", HeroIds.Odo);
        Do(team, "Offer", ThirdLevel);

        // He stands in front for as long as a guide runs.
        Step(GuideSteps.NewHero + 2, GuideSteps.Cover).transparentCoverTime = 1;
        Add(new ConfTriggerGuide { sn = 2, Type = AfterFight, levelId = SecondLevel, guideId = GuideSteps.NewHero });
        End();

        GoToPlot(GuideSteps.Watchtower, PlotIds.Watchtower);
        var tower = TapPlot(GuideSteps.Watchtower + 1, PlotIds.Watchtower);
        Say(tower, Lia, ("New: the Watchtower. Raids start here.", "Neu: der Wachturm. Hier starten Raubzüge."), Placing.High);
        Add(new ConfTriggerGuide { sn = 3, Type = HallReached, cityLevel = 3, guideId = GuideSteps.Watchtower });

        // Holds only the speaker. The words are in the support row below, which has the same
        // number.
        Add(new ConfGuideDialog
        {
            sn = MapHint, leftRoleRes = Lia, leftRoleName = NameKey(Lia), leftRoleScale = 1.7f, leftRolePosX = -330, leftRolePosY = -480,
        });
        Add(new ConfGuideSupport
        {
            sn = MapHint, startDelay = 20, kickUiBtn = "FaceLayer/Windows_MainUI(Clone)/Dock/Slots/Map", msgPosY = -250,
            msg = Text("guide_hint_map", "The next fight waits on the map. Asleep.", "Der nächste Kampf wartet auf der Karte. Im Schlaf."),
        });
    }
}
