/*
 * Builds the campaign's rows out of the static Chapter data: chapters, levels, battles and the
 * monsters that stand in them. Write sends every playable chapter through ChapterWithLevels, which
 * calls Stage for each level. Stage and the loop over the city areas both go through Fight, which
 * creates the opponents and puts the battle and the level under one shared sn. The helpers add a
 * row first and return it, and their callers go on setting fields on that same object, so a row is
 * not complete at the moment it is added.
 */
using System.Numerics;
using Tessaroon.Art;
using static Tessaroon.Rows.LevelIds;

namespace Tessaroon.Rows;

/// <summary>The chapters and levels of the three maps, their opponents, and the fights for the areas of the city.</summary>
internal sealed class CampaignRows : RowSet
{
    private const int NormalMode = 1;
    /// <summary>
    /// The lookout borrows the power of this stage, opens after it and hangs on its marker.
    /// </summary>
    private const int StageBeforeLookout = 6;
    /// <summary>
    /// Follows the numbers 1 to 3 of the wave. Inside that range, the leader would ask Monster for
    /// an id that is already taken.
    /// </summary>
    private const int LeaderNumber = 4;
    private const string NotInSight = "2099-01-01 00:00:00";
    private const string LookoutName = "levelinfo_lookout_name";
    private const string AreaName = "levelinfo_area_name";

    protected override void Write()
    {
        Text(LookoutName, "Lookout", "Ausguck");
        Text($"{LookoutName}_line", "Somebody has borrowed the view.", "Jemand hat sich die Aussicht geliehen.");
        foreach (var chapter in Chapter.All) ChapterWithLevels(chapter);

        // Select is lazy, so each row is added when the loop reaches it and marked right after.
        // These chapters get no levels, box or line, and ChapterLines has none for them.
        foreach (var closed in Chapter.OnMaps.Skip(Chapter.LastOpen).Select(ChapterOnMap))
        {
            closed.chapterOpen = NotInSight;
            closed.hideTime = 1;
        }

        Text(AreaName, "Not Swept Yet", "Noch nicht gefegt");
        Text($"{AreaName}_line", "Grete holds the broom. You go first.", "Grete hält den Besen. Du gehst vor.");
        for (var area = 0; area <= CityRows.LastArea; area++)
        {
            // Areas 0 and 1 both fight at the strength of chapter 1, area 5 at that of chapter 5,
            // each as a first stage. LastArea must not exceed the number of playable chapters, or
            // the index leaves the list.
            var fight = Fight(AreaFight(area), Chapter.All[Math.Max(0, area - 1)], stage: 1, LevelTypes.Normal);
            fight.name = AreaName;
            fight.battlefield = Battlefields.Town;
        }
    }

    // The dots lead up to a marker; those of the first have nowhere to come from and lie under it.
    private static int[] Dot(int stage, float share)
    {
        var at = stage switch
        {
            1 => ChapterLayout.Stages[0],
            LookoutStage => Vector2.Lerp(ChapterLayout.Stages[StageBeforeLookout - 1], ChapterLayout.Lookout, share),
            _ => ChapterLayout.OnRoadTo(stage, share),
        };
        return [(int)at.X, (int)at.Y];
    }

    /// <summary>
    /// The remainder wraps round the end of the list, so any turn from 0 upwards finds somebody.
    /// </summary>
    private static Sleepwalker InTurn(int turn) => Sleepwalker.Ordinary[turn % Sleepwalker.Ordinary.Count];

    private void ChapterWithLevels(Chapter chapter)
    {
        // The chapter window takes the last row for the boss, so the lookout stands in the middle of the file.
        int[] stages = chapter.HasLookout ? [1, 2, 3, 4, 5, 6, LookoutStage, 7, 8, 9, 10] : [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
        var row = ChapterOnMap(chapter);
        // Stage adds the rows of its level as a side effect, so this sum also writes the levels,
        // in the order of the array. Eight plain stages, the elite and the boss give 8 + 2 + 3 =
        // 13 coins; a lookout adds 0.
        row.coinNum = stages.Sum(stage => Stage(chapter, stage).coinNum);
        row.normalImage = chapter.Island;
        row.chapterBoxUnlock = Of(chapter.Number, BossStage);
        row.chapterBoxDropID = DropIds.ChapterBox(chapter.Number);
        Text($"{row.chapterName}_line", ChapterLines.Of(chapter));
    }

    /// <summary>
    /// Chapter 1 needs no win, and the others need the boss before them. The cap at LastOpen points
    /// closed chapters to a level that exists: chapter 50 asks for the boss of 48, since 49 has no
    /// levels.
    /// </summary>
    private ConfChapterList ChapterOnMap(Chapter chapter)
    {
        var sn = chapter.Number;
        var row = new ConfChapterList
        {
            sn = sn,
            isFormal = chapter.Map,
            chapterName = Text($"chapterlist_{sn}_chaptername", chapter.Name),
            chapterNumber = Text($"chapterlist_{sn}_chapternumber", $"Chapter {chapter.Index}", $"Kapitel {chapter.Index}"),
            unlock = sn == 1 ? 0 : Of(Math.Min(sn - 1, Chapter.LastOpen), BossStage),
            chapterBuildingIcon = chapter.Place.Art,
            mapPosX = chapter.Position.X,
            mapPosY = chapter.Position.Y,
            iconPosX = chapter.Position.X,
            iconPosY = chapter.Position.Y,
            scale = 1,
            mapScale = 2,
            itemCoin = ItemIds.ChapterStamp,
        };
        Add(row);
        return row;
    }

    private ConfLevelInfo Stage(Chapter chapter, int stage)
    {
        var sn = Of(chapter.Number, stage);
        var isLookout = stage == LookoutStage;
        var (type, coins) = stage switch
        {
            EliteStage => (LevelTypes.Elite, 2),
            BossStage => (LevelTypes.Boss, 3),
            LookoutStage => (LevelTypes.Lookout, 0),
            _ => (LevelTypes.Normal, 1),
        };
        // PowerAt counts the stage into a running step, so the lookout passes 6 to be as strong as
        // its neighbour.
        var level = Fight(sn, chapter, isLookout ? StageBeforeLookout : stage, type);
        level.isFormal = chapter.Map;
        level.chapter = chapter.Number;
        level.stage = stage;
        level.name = isLookout ? LookoutName : NameOf(chapter, stage);
        level.itemCoin = ItemIds.ChapterStamp;
        level.coinNum = coins;
        level.dropID = isLookout ? 0 : DropIds.Win(sn);
        level.firstDropID = DropIds.FirstWin(sn);

        // The lookout and stage 7 both wait for stage 6, so the lookout never blocks the road to
        // the boss. A first stage waits for the boss of the previous chapter, and that of chapter
        // 1 leaves unlock unset.
        var before = isLookout ? StageBeforeLookout : stage - 1;
        if (before > 0) level.unlock = [Of(chapter.Number, before)];
        else if (chapter.Number > 1) level.unlock = [Of(chapter.Number - 1, BossStage)];

        var marker = isLookout ? ChapterLayout.Lookout : ChapterLayout.Stages[stage - 1];
        level.posX = (int)marker.X;
        level.posY = (int)marker.Y;
        level.p1xy = Dot(stage, 0.37f);
        level.p2xy = Dot(stage, 0.5f);
        level.p3xy = Dot(stage, 0.63f);
        if (type == LevelTypes.Boss)
        {
            level.bossAnimation = chapter.Boss.Art;
            level.bossSize = Sleepwalker.Bosses.Contains(chapter.Boss) ? 180 : 220;
        }

        return level;
    }

    /// <summary>A later map has the same places with new owners, so only its bosses need names and lines of their own.</summary>
    private string NameOf(Chapter chapter, int stage)
    {
        // Stage 4 of chapter 13 has twin 1 and reuses levelinfo_104_name, which LevelTexts writes.
        if (chapter.Map == 1 || stage != BossStage) return LevelTexts.NameKey(Of(chapter.Twin, stage));

        var name = Text(LevelTexts.NameKey(Of(chapter.Number, stage)), chapter.Boss.Name);
        Text($"{name}_line", ChapterLines.Of(chapter));
        return name;
    }

    // Two waves of three; an elite takes the last place, and a boss comes with a single companion.
    private ConfLevelInfo Fight(int sn, Chapter chapter, int stage, int type)
    {
        var power = chapter.PowerAt(stage);
        var attack = AttackOf(chapter, stage);

        // An elite is announced by name, so nobody else of his kind comes before him.
        var turn = chapter.Number + stage + (type == LevelTypes.Elite ? 1 : 0);
        // ToArray runs the query once, so exactly three monsters are added. Leader picks an elite
        // by chapter number alone, and this wave lies stage + 2 to stage + 4 places further on;
        // the kinds differ as long as none of these distances is a multiple of Ordinary.Count.
        var wave = Enumerable.Range(1, 3)
            .Select(number => (Sn: Monster(sn, number), Who: InTurn(turn + number)))
            .Select(each => Opponent(each.Sn, each.Who, power, (attack.Ordinary, Health: 410)).sn).ToArray();
        var isBoss = type == LevelTypes.Boss;
        var strength = isBoss ? attack.Boss : attack.Elite;
        var leader = type == LevelTypes.Normal ? 0 : Leader(Monster(sn, LeaderNumber), chapter, isBoss, power, strength);
        // The second wave reuses the ids of the first: a normal fight repeats the three as 2, 3,
        // 1, while a leader of 0 means that there is none.
        Add(new ConfLevelData
        {
            sn = sn,
            battleNum = 2,
            boss1 = leader,
            enemyList1 = wave,
            enemyList2 = type switch
            {
                LevelTypes.Normal => [wave[1], wave[2], wave[0]],
                LevelTypes.Boss => [wave[0], leader],
                _ => [wave[1], wave[2], leader],
            },
        });
        var level = new ConfLevelInfo
        {
            sn = sn,
            difficult = NormalMode,
            type = type,
            energy = chapter.Energy,
            battlefield = chapter.Battlefield,
            battleData = sn,
            enemyPower = $"{power}",
            enemyList = wave,
            bossList = leader == 0 ? [] : [leader],
        };
        LevelEventRows.Name(level);
        Add(level);
        return level;
    }

    /// <summary>In thousandths of the power that the level asks for.</summary>
    private static (int Ordinary, int Elite, int Boss) AttackOf(Chapter chapter, int stage) => chapter switch
    {
        // The first fights teach and cost nobody a hero. They have neither elite nor boss.
        { Number: 1 } when stage <= 3 => (245, 0, 0),

        // Plain heroes are worth more in a fight than their power says.
        { Number: <= 2 } => (350, 450, 590),
        _ => (295, 345, 395),
    };

    /// <summary>
    /// Replaces the element and size that Opponent took from the sleepwalker, and returns the id
    /// because the battle lists hold ids.
    /// </summary>
    private int Leader(int sn, Chapter chapter, bool isBoss, int power, int attack)
    {
        var leader = isBoss
            ? Opponent(sn, chapter.Boss, power, (attack, Health: 2350))
            : Opponent(sn, InTurn(chapter.Number), power, (attack, Health: 1250));
        leader.relation = chapter.Element;
        leader.boss = isBoss ? 1 : 0;
        leader.size = isBoss ? 150 : 125;
        return sn;
    }

    /// <summary>
    /// Multiplying before dividing keeps the precision, and the division drops the rest. The first
    /// level has power 170, so its sleepwalkers get attack 170 * 245 / 1000 = 41, defence 12 and
    /// health 69.
    /// </summary>
    private ConfMonster Opponent(int sn, Sleepwalker who, int power, (int Attack, int Health) thousandths)
    {
        var monster = new ConfMonster
        {
            sn = sn,
            name = who.NameKey,
            des = who.DescriptionKey,
            icon = who.Art,
            model = who.Art,
            size = 100,
            relation = who.Element,
            atk = power * thousandths.Attack / 1000,
            defence = power * 75 / 1000,
            hp = power * thousandths.Health / 1000,
        };
        Add(monster);
        return monster;
    }
}
