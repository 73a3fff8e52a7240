using static Tessaroon.Rows.LevelIds;

namespace Tessaroon.Rows;

/// <summary>The chapters and levels of the first map, their opponents, and the fights for the areas of the city.</summary>
internal sealed class CampaignRows : RowSet
{
    private const int FirstMap = 1;
    private const int NormalMode = 1;
    private const int Energy = 5;
    private const int StageBeforeLookout = 6;
    private const int LeaderNumber = 4;
    private const string LookoutName = "levelinfo_lookout_name";
    private const string AreaName = "levelinfo_area_name";

    // Where the markers of stages 1 to 10 and of the lookout stand, from the middle of the chapter window.
    private static readonly (int X, int Y)[] Markers =
    [
        (-370, -510), (-130, -580), (120, -550), (310, -412), (120, -248), (-140, -310), (-368, -192), (-220, 34), (40, 60), (260, 240),
        (-82, -160),
    ];

    protected override void Write()
    {
        Text(LookoutName, "Lookout", "Ausguck");
        Text($"{LookoutName}_line", "Somebody has borrowed the view.", "Jemand hat sich die Aussicht geliehen.");
        foreach (var chapter in Chapter.All)
        {
            ChapterWithLevels(chapter);
        }

        Text(AreaName, "Not Swept Yet", "Noch nicht gefegt");
        Text($"{AreaName}_line", "Grete holds the broom. You go first.", "Grete hält den Besen. Du gehst vor.");
        for (var area = 0; area <= CityRows.LastArea; area++)
        {
            Fight(AreaFight(area), Chapter.All[Math.Max(0, area - 1)], stage: 1, LevelTypes.Normal).name = AreaName;
        }
    }

    private static int[] Dot(int from, int to, float share) =>
    [
        (int)float.Lerp(Markers[from - 1].X, Markers[to - 1].X, share),
        (int)float.Lerp(Markers[from - 1].Y, Markers[to - 1].Y, share),
    ];

    private static Sleepwalker InTurn(int turn) => Sleepwalker.Ordinary[turn % Sleepwalker.Ordinary.Count];

    private void ChapterWithLevels(Chapter chapter)
    {
        // The chapter window takes the last row for the boss, so the lookout stands in the middle of the file.
        int[] stages = chapter.HasLookout ? [1, 2, 3, 4, 5, 6, LookoutStage, 7, 8, 9, 10] : [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
        var levels = Array.ConvertAll(stages, stage => Stage(chapter, stage));
        var sn = chapter.Number;
        Add(new ConfChapterList
        {
            sn = sn,
            isFormal = FirstMap,
            chapterName = Text($"chapterlist_{sn}_chaptername", chapter.Name),
            chapterNumber = Text($"chapterlist_{sn}_chapternumber", $"Chapter {sn}", $"Kapitel {sn}"),
            unlock = levels[0].unlock.FirstOrDefault(),
            chapterBuildingIcon = chapter.Place,
            mapPosX = chapter.Position.X,
            mapPosY = chapter.Position.Y,
            iconPosX = chapter.Position.X,
            iconPosY = chapter.Position.Y,
            scale = 1,
            mapScale = 2,
            itemCoin = ItemIds.ChapterStamp,
            coinNum = levels.Sum(level => level.coinNum),
            chapterBoxUnlock = Of(sn, BossStage),
            chapterBoxDropID = DropIds.ChapterBox(sn),
        });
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
        var level = Fight(sn, chapter, isLookout ? StageBeforeLookout : stage, type);
        (level.isFormal, level.chapter, level.stage) = (FirstMap, chapter.Number, stage);
        level.name = isLookout ? LookoutName : LevelTexts.NameKey(sn);
        (level.itemCoin, level.coinNum) = (ItemIds.ChapterStamp, coins);
        (level.dropID, level.firstDropID) = (isLookout ? 0 : DropIds.Win(sn), DropIds.FirstWin(sn));
        (level.posX, level.posY) = Markers[stage - 1];

        var before = isLookout ? StageBeforeLookout : stage - 1;
        level.unlock = before > 0 ? [Of(chapter.Number, before)] : chapter.Number > 1 ? [Of(chapter.Number - 1, BossStage)] : [];

        // The dots lead up to a marker; those of the first have nowhere to come from and lie under it.
        before = Math.Max(1, before);
        (level.p1xy, level.p2xy, level.p3xy) = (Dot(before, stage, 0.36f), Dot(before, stage, 0.5f), Dot(before, stage, 0.64f));
        if (type == LevelTypes.Boss)
        {
            (level.bossAnimation, level.bossSize) = (chapter.Boss.Art, 100);
        }

        return level;
    }

    // Two waves of three; an elite takes the last place, and a boss comes with a single companion.
    private ConfLevelInfo Fight(int sn, Chapter chapter, int stage, int type)
    {
        var power = chapter.PowerAt(stage);
        var wave = Enumerable.Range(1, 3)
            .Select(number => Opponent(Monster(sn, number), InTurn(chapter.Number + stage + number), power, (Attack: 225, Health: 375)).sn)
            .ToArray();
        var leader = type == LevelTypes.Normal ? 0 : Leader(Monster(sn, LeaderNumber), chapter, type == LevelTypes.Boss, power);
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
            energy = Energy,
            battleData = sn,
            enemyPower = $"{power}",
            enemyList = wave,
            bossList = leader == 0 ? [] : [leader],
        };
        Add(level);
        return level;
    }

    private int Leader(int sn, Chapter chapter, bool isBoss, int power)
    {
        var leader = isBoss
            ? Opponent(sn, chapter.Boss, power, (Attack: 380, Health: 2250))
            : Opponent(sn, InTurn(chapter.Number), power, (Attack: 300, Health: 1125));
        (leader.relation, leader.boss, leader.size) = (chapter.Element, isBoss ? 1 : 0, isBoss ? 150 : 125);
        return sn;
    }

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
