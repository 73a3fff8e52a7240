/*
 * Builds the missions that belong to each chapter of the first map, together with what they pay.
 * For every chapter, Write collects six goals from small factory methods, and WriteTask turns each
 * into a task row, its text and its drop. A closing reward row with a drop of its own follows. The
 * Goal record carries everything that differs between missions, so a new kind of mission needs
 * only a new factory method.
 */
namespace Tessaroon.Rows;

/// <summary>Six missions for each chapter of the first map, in an order in which they can be done, and the chapter's reward.</summary>
internal sealed class ChapterMissionRows : RowSet
{
    private const int RaidChapter = 4, TalentChapter = 5;
    /// <summary>
    /// The way decides what Goal.Destination holds: building ids for ToBuilding, a window number
    /// for ToWindow, and nothing for ToLevel and ToHeroes.
    /// </summary>
    private const int ToBuilding = 2, ToWindow = 4, ToLevel = 6, ToHeroes = 8;
    private const int RaidWindow = 1900;

    protected override void Write()
    {
        var rewardText = Text("chapter_mission_reward", "Chapter reward: {0} of {1} done", "Kapitelbelohnung: {0} von {1}");
        for (var chapter = 1; chapter <= Place.All.Count; chapter++)
        {
            // The position in this list becomes the mission's order and goes into its sn, so
            // moving a goal gives it another number, drop and text key. The division drops the
            // remainder: the City Hall goal is 3 in chapter 1, and 4 in chapters 2 and 3.
            Goal[] goals =
            [
                Hall((chapter / 2) + 3), Stage(chapter, LevelIds.EliteStage), Train(5 + chapter), Grow(3 * chapter), SideJob(chapter),
                Stage(chapter, LevelIds.BossStage),
            ];
            foreach (var (index, goal) in goals.Index())
            {
                WriteTask(chapter, index + 1, goal);
            }

            var drop = MissionIds.ChapterDrop(chapter);
            Add(new ConfChapterReward { sn = chapter, chapter = chapter, text = rewardText, dropId = drop });
            Add(new ConfNewDropTemplate { sn = drop, Gem = 30 }.With(RewardTypes.Item, ItemIds.Coffee));
        }
    }

    private static Goal Hall(int level) => new(
        MissionGoals.HallLevel, level, "City", ($"Raise the City Hall to level {level}", $"Baue das Rathaus auf Stufe {level} aus"),
        ToBuilding, [BuildingIds.CityHall]);

    private static Goal Stage(int chapter, int stage) => new(
        MissionGoals.WinLevel, 1, stage == LevelIds.BossStage ? "Crown" : "Sword",
        ($"Win level {stage} of chapter {chapter}", $"Gewinne Etappe {stage} in Kapitel {chapter}"), ToLevel, [], LevelIds.Of(chapter, stage));

    private static Goal Train(int count) => new(
        ConditionIds.TrainHeroes, count, "Hero",
        ($"Recruit {count} heroes at the camp", $"Bilde {count} Helden auf dem Übungsplatz aus"),
        ToBuilding, [BuildingIds.TrainingCamp, PlotKinds.Other]);

    /// <summary>A card shows the level within a rank, so the text counts that way too.</summary>
    private static Goal Grow(int totalLevel)
    {
        // Ranks hold 10, 20 and 30 levels, so 0, 10, 30 and 60 levels lie before ranks 1 to 4. The
        // last rank whose start is below the total wins: chapter 4 asks for 12, which is rank 2,
        // level 2. The strict comparison keeps chapter 10's total of 30 at rank 2, level 20, not
        // rank 3, level 0. A total of zero fits no rank, and Last would throw.
        var rank = Enumerable.Range(1, 4).Last(each => 5 * each * (each - 1) < totalLevel);
        var level = totalLevel - (5 * rank * (rank - 1));
        Words task = rank == 1
            ? ($"Bring 3 heroes to level {level}", $"Bringe 3 Helden auf Stufe {level}")
            : ($"Bring 3 heroes to rank {rank}, level {level}", $"Bringe 3 Helden auf Rang {rank}, Stufe {level}");
        // The condition gets the total level; rank and level within it serve the text alone.
        return new(MissionGoals.HeroesAtLevel, 3, "Rise", task, ToHeroes, [], totalLevel);
    }

    /// <summary>
    /// Chapter 1 has its own arm only for the singular wording; the remaining Forge chapters ask
    /// for as many things as their number.
    /// </summary>
    private static Goal SideJob(int chapter) => chapter switch
    {
        RaidChapter => new(ConditionIds.WinRaids, 1, "Flag", ("Win a raid", "Gewinne einen Raubzug"), ToWindow, [RaidWindow]),
        TalentChapter => new(
            MissionGoals.ViewTalents, 1, "Star", ("Look at a hero's talents", "Sieh dir die Talente eines Helden an"),
            ToBuilding, [BuildingIds.College, PlotKinds.Other]),
        1 => Forge(1, ("Craft something", "Stelle etwas her")),
        _ => Forge(chapter, ($"Craft {chapter} things in all", $"Stelle insgesamt {chapter} Dinge her")),
    };

    private static Goal Forge(int count, Words task) =>
        new(ConditionIds.Craft, count, "HotIron", task, ToBuilding, [BuildingIds.Forge, PlotKinds.Other]);

    private void WriteTask(int chapter, int order, Goal goal)
    {
        var sn = MissionIds.ChapterTask(chapter, order);
        var drop = MissionIds.ChapterTaskDrop(sn);
        // Bread and iron grow with the chapter, 150 of each in chapter 3, while the gems stay at
        // 5.
        Add(new ConfNewDropTemplate { sn = drop, Gem = 5, food = 50 * chapter, iron = 50 * chapter });
        Add(new ConfChapterTask
        {
            sn = sn,
            chapter = chapter,
            order = order,
            icon = goal.Icon,
            description = Text($"chaptertask_{sn}_description", goal.Task),
            objectiveType = goal.Type,
            objectiveParam1 = goal.Level > 0 ? [goal.Level] : [],
            objectiveValue = goal.Target,
            dropId = drop,
            turnToType = goal.Way,
            turnTo = goal.Destination,
        });
    }

    /// <param name="Level">The level to win, or the total level that heroes must have.</param>
    private sealed record Goal(int Type, int Target, string Icon, Words Task, int Way, int[] Destination, int Level = 0);
}
