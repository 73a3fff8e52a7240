/*
 * Writes the mission list in three groups, first steps, dailies and campaign, each with its texts,
 * conditions and drops. A mission is made in stages: Mission adds the row with its texts and
 * returns it, Ask or AskForStage sets the condition, and Pay creates the drop and links it to the
 * row. Mission therefore has to come first, as the others work on the row it returns. Write ends
 * with four rows that tie message keys to fixed numbers.
 */
using static Tessaroon.Rows.ConditionIds;

namespace Tessaroon.Rows;

/// <summary>The list of missions: the first two steps, the daily ones, and the road through the campaign.</summary>
internal sealed class MissionRows : RowSet
{
    /// <summary>Keeps the next stage above the signpost, whose Go would otherwise move up to where a finger has just claimed.</summary>
    private const int Pinned = 2;

    /// <summary>How many of the others make a good day. Some wait for their building, and nobody has to do all of them.</summary>
    private const int GoodDay = 7;

    private const int DailyGems = 3, FirstStepGems = 5, MainGems = 10;

    /// <summary>
    /// A new one takes a number that none has had, since what a player has claimed today is remembered by it. 1010 is
    /// <see cref="MissionIds.AllDailies"/>. The condition is one of <see cref="ConditionIds"/>: nothing else is counted by the day.
    /// </summary>
    private static readonly (int Sn, int Condition, int Target, string Icon, Words Title, Words Task)[] Dailies =
    [
        (1001, WinFights, 5, "Battle", ("Early visitors", "Früher Besuch"), ("Win {0} fights", "Gewinne {0} Kämpfe")),
        (1002, ConditionIds.Collect, 5, "Food", ("Bread for all", "Brot für alle"), ("Collect bread, iron or people {0} times", "Hol {0}-mal Brot, Eisen oder Leute ab")),
        (1003, FinishBuildingJobs, 2, "Hammer", ("Henk insists", "Henk besteht darauf"), ("Finish {0} building jobs in the city", "Beende in der Stadt {0} Bauaufträge")),
        (1004, TrainHeroes, 5, "Hero", ("Roll call", "Morgenappell"), ("Recruit {0} heroes at the camp", "Bilde {0} Helden auf dem Übungsplatz aus")),
        (1005, LevelHeroesUp, 1, "Rise", ("A head taller", "Einen Kopf größer"), ("Bring a hero to a new level", "Bringe einen Helden auf eine neue Stufe")),
        (1006, Craft, 1, "HotIron", ("While it is hot", "Solange es heiß ist"), ("Craft something at the Forge", "Stelle in der Schmiede etwas her")),
        (1007, WinRaids, 1, "Flag", ("Borrowed sugar", "Zucker borgen"), ("Win a raid from the Watchtower", "Gewinne vom Wachturm aus einen Raubzug")),
        (1008, SendErrands, 1, "Scroll", ("Back in a minute", "Gleich zurück"), ("Start an errand at the College", "Starte in der Akademie eine Besorgung")),
        (1009, SpendEnergy, 50, "Energy", ("Wide awake", "Hellwach"), ("Spend {0} energy on the map", "Verbrauche auf der Karte {0} Energie")),
    ];

    protected override void Write()
    {
        WriteFirstSteps();
        WriteDailies();
        WriteRoad();
        Add(new ConfTaskData { sn = 60100, type = "task", key = "chest_mission_done" });
        Add(new ConfTaskData { sn = 60101, type = "task", key = "chest_mission_claimed" });
        Add(new ConfTaskData { sn = 60200, type = "task", key = "mission_done" });
        Add(new ConfTaskData { sn = 60201, type = "task", key = "mission_claimed" });
    }

    private void WriteFirstSteps()
    {
        var name = Text("mission_kind_first", "Start", "Anfang");
        var sip = Mission(
            MissionIds.ForgeASip, MissionIds.FirstStepsGroup, name, "Potion",
            ("Something to drink", "Etwas zu trinken"), ("Craft a Small Sip", "Stelle ein Schlückchen her"));
        Ask(sip, MissionGoals.ForgeSips, 1);
        Pay(sip, FirstStepGems);
        var four = Mission(
            MissionIds.BuildFour, MissionIds.FirstStepsGroup, name, "City",
            ("Almost a town", "Fast eine Stadt"), ("Build {0} buildings", "Baue {0} Gebäude"));
        Ask(four, MissionGoals.NewBuildings, 4);
        Pay(four, FirstStepGems);
    }

    private void WriteDailies()
    {
        var name = Text("mission_kind_daily", "Daily", "Täglich");
        // Tasks with a target above one carry {0}, those with a target of one say it in words.
        // Raising such a target from one therefore calls for a new text too.
        foreach (var (sn, condition, target, icon, title, task) in Dailies)
        {
            var row = Mission(sn, MissionIds.DailyGroup, name, icon, title, task);
            Ask(row, condition, target);
            PayForADay(row);
        }

        var all = Mission(
            MissionIds.AllDailies, MissionIds.DailyGroup, name, "Sun",
            ("A good day", "Ein guter Tag"), ("Do {0} daily missions", "Erfülle {0} Tagesaufträge"));
        // Seven of the nine rows in the table are enough. The table must not shrink below GoodDay,
        // or this mission could not be finished.
        Ask(all, MissionGoals.OtherDailies, GoodDay);
        // These come on top of the gems and the ticket that every daily pays, because PayForADay
        // returns the drop it has already filled.
        PayForADay(all).With(RewardTypes.Item, ItemIds.Coffee).With(RewardTypes.Item, ItemIds.Handbook(ClassIds.Guard), 3);
    }

    private ConfNewDropTemplate PayForADay(ConfTask row) => Pay(row, DailyGems).With(RewardTypes.Item, ItemIds.ExpressTicket);

    private void WriteRoad()
    {
        var name = Text("mission_kind_main", "Campaign", "Kampagne");
        // The number runs on through all chapters, two to each, so the third chapter starts at
        // FirstMain + 4. A chapter or stage inserted before others shifts the numbers, text keys
        // and drops of all that follow.
        var sn = MissionIds.FirstMain;
        foreach (var chapter in Chapter.All)
        {
            // The signpost asks for the same boss stage as the chapter's second campaign mission,
            // but is never passed to Pay and so has no drop. Its task text is simply the chapter's
            // name.
            var signpost = Mission(
                MissionIds.Signpost(chapter.Number), MissionIds.SignpostGroup, name, "Map",
                ("Follow the lullaby", "Folge dem Schlaflied"), chapter.Name);
            signpost.isFixed = 1;
            AskForStage(signpost, chapter, LevelIds.BossStage);
            // The cast gives the list a type, without which foreach cannot run over it. Elite
            // comes before boss, so it gets the lower number.
            foreach (var stage in (int[])[LevelIds.EliteStage, LevelIds.BossStage])
            {
                var icon = stage == LevelIds.BossStage ? "Crown" : "Sword";
                var row = Mission(sn++, MissionIds.MainGroup, name, icon, chapter.Name, StageTask(chapter, stage));
                row.isFixed = Pinned;
                AskForStage(row, chapter, stage);
                Pay(row, MainGems);
            }
        }
    }

    /// <summary>
    /// The sn must be unique, for it also forms both text keys: 1001 gives task_1001_tasktitle and
    /// task_1001_taskdesc. The row is added before it has a condition or a drop, so callers must
    /// complete this very object.
    /// </summary>
    private ConfTask Mission(int sn, int group, string nameKey, string icon, Words title, Words task)
    {
        var row = new ConfTask
        {
            sn = sn,
            taskGroup = group,
            iconBg = icon,
            taskName = nameKey,
            taskTitle = Text($"task_{sn}_tasktitle", title),
            taskDesc = Text($"task_{sn}_taskdesc", task),
        };
        Add(row);
        return row;
    }

    /// <summary>Stands below the chapter's name, so the number of the map is enough where there is no room for both.</summary>
    private static Words StageTask(Chapter chapter, int stage) => chapter.Map == 1
        ? ($"Win level {stage} of chapter {chapter.Index}", $"Gewinne Etappe {stage} in Kapitel {chapter.Index}")
        : ($"Win level {stage} on map {chapter.Map}", $"Gewinne Etappe {stage} auf Karte {chapter.Map}");

    private static void Ask(ConfTask row, int condition, int target)
    {
        row.taskConditon = condition;
        row.targetNum = target;
    }

    /// <summary>
    /// The target is 1 because a stage is either won or not; which stage it is stands in the
    /// parameters. The level id is formed from chapter.Number, whereas the texts count by Index or
    /// Map.
    /// </summary>
    private static void AskForStage(ConfTask row, Chapter chapter, int stage)
    {
        Ask(row, MissionGoals.WinLevel, 1);
        row.taskPara1 = LevelIds.Of(chapter.Number, stage);
        row.taskPara3 = [chapter.Map];
    }

    /// <summary>
    /// Reads row.sn to work out the drop's number, so the row must have its sn by now. The drop is
    /// returned for callers that want to add items to the gems.
    /// </summary>
    private ConfNewDropTemplate Pay(ConfTask row, int gems)
    {
        row.dropID = MissionIds.Drop(row.sn);
        var drop = new ConfNewDropTemplate { sn = row.dropID, Gem = gems };
        Add(drop);
        return drop;
    }
}
