/*
 * Builds the first tutorial as a chain of linked steps, with their words, targets, jumps and
 * changes. Write calls the chapters in story order, and that order matters: a new Step is linked
 * from the one before it, takes SafePoint as its place of return and records what the player owns
 * in have. So a chapter first moves SafePoint and books costs or gains, and only then adds the
 * step that has to show them. Changes kept in lasting are handed to the safe points that follow
 * them.
 */
using static Tessaroon.Rows.GuideBelongings;

namespace Tessaroon.Rows;

/// <summary>The first tutorial, from the sunrise to the first claimed mission, and what the player owns at each of its steps.</summary>
internal sealed class FirstGuideRows : GuideRowSet
{
    private const string Sunrise = "UI_guide_scene_step_002";
    /// <summary>
    /// Given to Tap or Aim as the window in which a target's path lies. Path and window belong
    /// together, so a button that moves to another window needs both changed.
    /// </summary>
    private const int Ring = 1501, BuildList = 1502, UpgradePage = 1503, Chapter = 1301, Result = 1116;
    private const int Camp = 1601, CampPrice = 1602, Forge = 1701, ForgePrice = 1702, ForgeDone = 1705;
    private const int Rewards = 2105, Missions = 1128, MissionReward = 1129, City = 0, Battle = 2;

    /// <summary>A new building, hero or prize is seen before the screen darkens again. What a fight has brought is counted first.</summary>
    private const float SecondsToEnjoy = 2, SecondsToCount = 2;

    /// <summary>
    /// FirstRow serves twice: in the paths of the camp's and the forge's lists, and as the key
    /// under which the prices of training and crafting are looked up. Both price tables need a row
    /// of this number.
    /// </summary>
    private const int FirstRow = TutorialGifts.Formula, FirstLevel = 101, StartHeroes = 1;

    /// <summary>The player's, which the first fight brings.</summary>
    private const int SecondLevel = 2;

    /// <summary>Where the city's template has it.</summary>
    private static readonly WalkerRows.Place Bus = new(-1.62f, -1.9f);

    /// <summary>
    /// One running account for the whole tutorial. The chapters change it between steps, so moving
    /// such a call across a Step changes which rows show the cost or gain.
    /// </summary>
    private readonly GuideBelongings have = new();

    /// <summary>Changes that the server does not know of yet, so they are made again when the tutorial goes on after a restart.</summary>
    private readonly List<int> lasting = [];

    protected override void Write()
    {
        Text("guide_next", "Next", "Weiter");
        Text("guide_skip", "Skip", "Überspringen");
        // The keys are in lower case because NameKey builds them so: "Lia" gives guide_name_lia.
        // LaterGuideRows lets Lia, Basko and Odo speak without writing their names itself.
        foreach (var name in (string[])[Lia, Basko, Pippa, Maud, Henk, Odo]) Text($"guide_name_{name.ToLowerInvariant()}", name, name);

        WakeUp();
        Harvest();
        RaiseTheHall();
        BuildTheCamp();
        WinTheFirstFight();
        TrainAHero();
        BuildTheForge();
        ClaimAMission();
    }

    protected override ConfGuideClient Step(int sn, int type)
    {
        // The row is filled at this moment, so it holds what the player owns as the step begins.
        // What a chapter books after the call shows from the next step on.
        Add(have.RowOf(sn));
        var step = base.Step(sn, type);
        // Only the safe point itself gets the list, and as a copy, so later additions do not reach
        // it. Step 101000 resumes with the Appoint change alone, 270001 with Appoint and Level.
        if (sn == SafePoint) step.OnResumeFuncId = [.. lasting];
        return step;
    }

    private void WakeUp()
    {
        SafePoint = GuideSteps.First;
        Talk(100001, Nobody, ("The night forgot to end. This morning the sun came back.",
            "Die Nacht hatte verschlafen. Heute früh kam die Sonne zurück."), Sunrise);
        Talk(100002, Lia, ("You woke up first, so City Hall is yours. I am Lia, and you?",
            "Wer zuerst wach ist, kriegt das Rathaus. Ich bin Lia, und du?"), Sunrise);
        Step(100003, GuideSteps.ChooseName);
    }

    private void Harvest()
    {
        // From here on a return leads to the greeting, so that the name is not asked for again.
        SafePoint = GuideSteps.Greeting;
        var greeting = Talk(GuideSteps.Greeting, Lia, ("Good morning, {0}. Let me show you around.", "Guten Morgen, {0}. Ich zeig dir alles."));
        greeting.skipId = GuideSteps.SkipQuestion;
        Do(greeting, "Roles", StartHeroes);
        var question = Talk(GuideSteps.SkipQuestion, Lia, ("Skip the whole tour? You get the same city. Tap Next to see it with me.",
            "Den Rundgang überspringen? Die Stadt bekommst du auch so. Mit „Weiter“ zeig ich sie dir."));
        question.skipId = GuideSteps.Last;
        // Step has just linked the greeting to the question, because the question was added right
        // after it. Overwriting nextId sends the greeting to the farm, 100101, and leaves the
        // question to those who tap Skip. This has to stand after the question is added, or that
        // link would win.
        greeting.nextId = GoToBuilding(100101, FarmId).sn;
        Say(Tap(100102, Ring, "Btn_Collect"), Lia,
            ("Collect the bread. Breakfast comes first.", "Hol das Brot ab. Erst wird gefrühstückt."), Placing.High);
        // Step 100102 still shows the bread at the farm. 100201 is the first row with an empty
        // farm and the bread in store.
        have.Harvest();
    }

    private void RaiseTheHall()
    {
        SafePoint = 100201;
        Do(GoToBuilding(100201, HallId), "Roles", -StartHeroes);
        Say(Tap(100202, Ring, "Btn_Upgrade"), Lia,
            ("City Hall 2 opens a camp and a forge.", "Rathaus 2 bringt Übungsplatz und Schmiede."), Placing.High);
        // The tap is banned from its own effect, so the upgrade comes from the Upgrade change with
        // which 100204 begins.
        Tap(100203, UpgradePage, "GameButton_UpGrade", bans: true);
        // The price is gone from 100204 on, while the hall stays at level 1 in the rows up to
        // 100206. RaiseHall follows in the next chapter.
        have.PayForHall();
        Do(GoToBuilding(100204, HallId), "Upgrade", HallId);
        Say(Tap(100205, Ring, "Btn_BuildingSpeedUp", ends: true), Lia,
            ("Henk is building. Today he hurries for free.", "Henk baut schon. Heute beeilt er sich gratis."), Placing.High);
        Do(Wait(100206, SecondsToEnjoy), "Finish", HallId, BuildingIds.At(BuildingIds.CityHall, 2));
    }

    private void BuildTheCamp()
    {
        SafePoint = 100501;
        have.RaiseHall();
        have.FreeAreas = 2;
        GoToPlot(100501, PlotIds.FirstCamp);
        Say(TapPlot(100502, PlotIds.FirstCamp), Lia, ("The noise drove the sleepwalkers off this plot. Tap it.",
            "Der Lärm hat die Schlafwandler vom Bauplatz gescheucht. Tipp ihn an."), Placing.High);
        var camp = Choose(100503, BuildingIds.TrainingCamp);
        camp.arrowRotate = FromBelow;
        Say(camp, Lia, ("A camp turns people into heroes.", "Hier werden Leute zu Helden."), Placing.Low);
        // The safe point moves on together with the payment. Who leaves after choosing the camp
        // returns to 100504, where it is paid for and stands, and does not choose and pay again.
        SafePoint = 100504;
        have.Build(PlotIds.FirstCamp, CampId, BuildingIds.TrainingCamp);
        Wait(100504, 5);
        Do(Wait(100505, SecondsToEnjoy), "Finish", CampId, BuildingIds.At(BuildingIds.TrainingCamp, 1));

        SafePoint = GuideSteps.HeroInCharge;
        var done = Talk(GuideSteps.HeroInCharge, Maud,
            ("I run the camp, boss. Heroes grow like leeks.", "Ich leite den Platz, Boss. Helden wachsen wie Lauch."));
        // 3 is the key under which GuideBelongings keeps Maud. The step makes the change as it
        // begins, and lasting repeats it at the safe points from 101000 on.
        lasting.Add(Do(done, "Appoint", CampId, 3));
    }

    private void WinTheFirstFight()
    {
        // Stays the same up to 180007, so a fight that is broken off starts over from the map,
        // with nothing won in the rows.
        SafePoint = 101000;
        // The banned tap opens nothing. The jump of 101001 brings up chapter 1.
        Say(Tap(101000, City, "Dock/Map", bans: true), Basko,
            ("The map is down there, boss. I bring the pan.", "Die Karte ist da unten, Boss. Die Pfanne hab ich."), Placing.Tall);
        Jump(Step(101001, GuideSteps.GoToChapter), new() { jumpChapter = 1 });
        Tap(180001, Chapter, $"Level{FirstLevel}/GameButton_Atk");
        Talk(180002, Pippa, ("Nobody wakes a sleepwalker, boss. We tuck them in.",
            "Schlafwandler weckt man nicht, Boss. Man bringt sie ins Bett."), onTheRight: true);

        // The elements are created from top to bottom, so their order here is also the order in
        // which the steps are linked.
        ConfGuideClient[] fight =
        [
            Fight(180003, FirstLevel),
            With(Step(180004, GuideSteps.Swap), Lia, ("Match three, and the hero of that colour strikes.",
                "Drei in eine Reihe, und der Held dieser Farbe schlägt zu."), Placing.High),
            With(Step(180005, GuideSteps.LookAt), Lia,
                ("It strikes at 0. Every move counts down.", "Bei 0 kommt der Schlag. Jeder Zug zählt runter."), Placing.Low),
            With(Step(180006, GuideSteps.Words), Lia, ("Matches charge your heroes. Tap one who jumps.",
                "Reihen laden deine Helden auf. Wer hüpft, will angetippt werden."), Placing.High),
            Step(180007, GuideSteps.Freedom),
        ];
        // Index 2 is step 180005, whose words explain the count. A step put in before it shifts
        // the index.
        Aim(fight[2], Battle, "Gauges/Foe1/Count", scale: 2);

        SafePoint = 180008;
        have.Win(FirstLevel);
        have.Rise(SecondLevel);
        var result = Step(180008, GuideSteps.EndFight);
        result.isClickToNext = true;
        result.transparentCoverTime = SecondsToCount + SecondsToEnjoy;
        result.arrowRotate = FromBelow;
        // The row of 180008 has been filled with level 101 by now. Without the reset, 180009 and
        // the rows after it would report the same win again.
        have.JustWon = 0;
        lasting.Add(Do(result, "Level", SecondLevel));
        Aim(result, Result, "GameButton_Map", bans: true);
        // Marks six steps, 180003 to 180008. The way home is no longer part of the fight.
        foreach (var step in fight.Append(result)) step.IsBattleGuide = 1;

        Jump(Step(180009, GuideSteps.GoHome), new() { jumpType = 6, moveType = 2 });
        have.Find(ItemIds.Timber(1));
        have.Find(ItemIds.Cloth(1));
        var bus = Step(180010, GuideSteps.Dialog);
        Say(bus, Henk,
            ("I mended our old bus. The timber and cloth left over are yours.", "Unser alter Bus ist geflickt. Das übrige Holz und den Stoff schenk ich dir."),
            Placing.Alone);
        // The casts cut toward zero, so -1.62 and -1.9 both become -1.
        Jump(bus, new() { jumpType = 3, moveType = 2, jumpPos = [(int)Bus.X, (int)Bus.Y] });
    }

    private void TrainAHero()
    {
        // Holds for the whole chapter. Who leaves after paying starts again at 270001, whose row
        // has the price unspent and no Gorm yet.
        SafePoint = 270001;
        GoToBuilding(270001, CampId);
        Say(Tap(270002, Ring, "Btn_Train"), Lia,
            ("Recruit a hero. Your team has two free places.", "Bilde einen Helden aus. Im Team sind zwei Plätze frei."), Placing.High);
        Tap(270003, Camp, $"{FirstRow}/GameButton_Train");
        Tap(GuideSteps.PayForTraining, CampPrice, "GameButton_Confirm").arrowRotate = FromBelow;
        have.PayForTraining(FirstRow);
        Wait(270010, 2);
        have.Welcome(GormId, HeroIds.Gorm);
        var joined = Tap(270011, Rewards, "GameButton_Ok", ends: true);
        Do(joined, "Train", CampId, HeroIds.Gorm);
        joined.transparentCoverTime = SecondsToEnjoy;
        Say(joined, Lia, ("Gorm digs beds. He joins your team.", "Gorm gräbt Betten. Er kommt in dein Team."), Placing.UnderAPrize);
        // Set after the prize was shown, so 400001 is the first row with Gorm in the team. It is
        // not cleared, and the later rows keep him there.
        have.Joined = [GormId, TutorialGifts.GormsPlace];
    }

    private void BuildTheForge()
    {
        SafePoint = 400001;
        GoToPlot(400001, PlotIds.FirstForge);
        Say(TapPlot(400002, PlotIds.FirstForge), Lia,
            ("The Forge goes here. It makes potions.", "Hier kommt die Schmiede hin. Sie braut Tränke."), Placing.High);
        Choose(400003, BuildingIds.Forge);
        SafePoint = 400004;
        have.Build(PlotIds.FirstForge, ForgeId, BuildingIds.Forge);
        Wait(400004, 5);

        // The forge stands now and no potion is paid for. Leaving at any point of the crafting
        // leads back here, with the price unspent.
        SafePoint = 400005;
        Do(GoToBuilding(400005, ForgeId), "Finish", ForgeId, BuildingIds.At(BuildingIds.Forge, 1));
        Tap(400006, Ring, "Btn_Forge").transparentCoverTime = SecondsToEnjoy;
        Say(Tap(400007, Forge, $"{FirstRow}/GameButton_Craft"), Lia, ("A Small Sip heals in a fight. Do not ask why it takes timber.",
            "Ein Schlückchen heilt im Kampf. Frag nicht, warum da Holz reinkommt."), Placing.Low);
        Tap(GuideSteps.PayForPotion, ForgePrice, "GameButton_Confirm").arrowRotate = FromBelow;
        have.PayForCraft(FirstRow);
        Say(Tap(GuideSteps.FreePotion, Forge, $"{FirstRow}/GameButton_CraftingFree"), Lia,
            ("The first one needs no waiting.", "Das erste ist sofort fertig."), Placing.Low);
        // Booked before 400011, so the step that shows the potion already counts it.
        have.Find(ItemIds.SmallSip);
        var potion = Tap(400011, ForgeDone, "GameButton_Confirm", ends: true);
        potion.arrowRotate = FromBelow;
        potion.transparentCoverTime = SecondsToEnjoy;
    }

    private void ClaimAMission()
    {
        SafePoint = GuideSteps.FirstMission;
        var missions = Tap(GuideSteps.FirstMission, City, "Side/Mission", ends: true);
        missions.arrowRotate = FromLeft;
        Do(missions, "Close");
        // The change, the path of 500002 and the claim below name the same mission and have to
        // agree.
        Do(missions, "Mission", MissionIds.ForgeASip);
        Say(missions, Lia, ("That was a mission. Claim your gems.", "Das war ein Auftrag. Hol deine Edelsteine ab."), Placing.Low);
        Tap(500002, Missions, $"{MissionIds.ForgeASip}/GameButton_GetAward");
        var reward = Tap(500003, MissionReward, "GameButton_OK");
        reward.arrowRotate = FromBelow;
        reward.transparentCoverTime = SecondsToEnjoy;

        SafePoint = GuideSteps.Last;
        // The last step is reached at the end of the tour and also from the skip question. Its row
        // must hold the outcome of the whole tour, so the reward is booked before the step is
        // added.
        have.Claim(MissionIds.ForgeASip);
        var last = Step(GuideSteps.Last, GuideSteps.Cover);
        Do(last, "Close");

        // A tour that was skipped has not sent the first heroes off the street yet.
        Do(last, "Roles", -StartHeroes);
    }

    /// <summary>
    /// Say returns nothing, so this hands the step back and lets it stand in a list.
    /// </summary>
    private ConfGuideClient With(ConfGuideClient step, string speaker, Words words, Placing placing)
    {
        Say(step, speaker, words, placing);
        return step;
    }

    /// <summary>
    /// The list entry is the level 0 row of a building, the same row whose cost
    /// GuideBelongings.Build pays.
    /// </summary>
    private ConfGuideClient Choose(int sn, int building) => Tap(sn, BuildList, $"{BuildingIds.At(building, 0)}/Rect_BuildTok");

    private ConfGuideClient Wait(int sn, float seconds)
    {
        var step = Step(sn, GuideSteps.Cover);
        step.transparentCoverTime = seconds;
        return step;
    }
}
