/*
 * Registers scenes that build fights from sample data and play them on the ordinary battle screen.
 * Every scene ends up in Play with a function that turns a seed into a FightStart. Play boots,
 * logs in a made-up player and calls Begin, which hands a start to BattleServerModel and shows the
 * screen. The end of that fight calls Again, which schedules the next Begin, so the scene runs on
 * with a higher seed each time.
 */
namespace Tessaroon.Client;

/// <summary>Fights that really play, without a server. When one has ended, the next begins with another team.</summary>
internal static class FightScenes
{
    private static IRowSource Rows => LoadedRows.Instance;

    [Scene("battle/normal")]
    private static void Normal(SceneContext scene) => Play(scene, seed => Level(203, seed));

    [Scene("battle/first")]
    private static void First(SceneContext scene) => Play(scene, seed => Level(101, seed, percent: 130));

    [Scene("battle/elite")]
    private static void Elite(SceneContext scene) => Play(scene, seed => Level(1305, seed));

    [Scene("battle/boss")]
    private static void Boss(SceneContext scene) => Play(scene, seed => LastWave(Level(1210, seed)));

    [Scene("battle/hopeless")]
    private static void Hopeless(SceneContext scene) => Play(scene, seed => Level(2510, seed, percent: 25));

    [Scene("battle/defenders")]
    private static void Defenders(SceneContext scene) => Play(scene, seed =>
    {
        var raid = SampleFights.Raid(Rows, power: 1200, seed);
        // The second defender gets 300 health, set before FightStarts.Of turns the raid into a
        // start.
        raid.enermyHeros[1].hp = 300;
        return FightStarts.Of(Rows, raid);
    });

    /// <summary>
    /// The boss id follows the seed: if ConfRelation had five rows, seed 4 would give 504 and seed
    /// 5 would give 104.
    /// </summary>
    [Scene("battle/titan")]
    private static void Titan(SceneContext scene) => Play(scene, seed => FightStarts.Of(Rows, new SCLeagueBossBattle
    {
        seed = seed,
        battleTeam = SampleFights.Team(Rows, power: 950, seed),
        bossId = 100 * (seed % ConfRelation.array.Count + 1) + 4,
        bossHp = 42_000,
    }));

    /// <summary>Somebody else was faster.</summary>
    [Scene("battle/titan-gone")]
    private static void TitanGone(SceneContext scene)
    {
        Titan(scene);
        FightEnding.Of((int)BattleType.Titan).Refuse(FightRefusal.TooLate);
    }

    [Scene("battle/colour-blind")]
    private static void ColourBlind(SceneContext scene) => Play(scene, seed =>
    {
        // Set inside the function, so that it comes after Play has logged the player in and before
        // the screen opens.
        PlayerModel.Instance.SetColorBlindness(true);
        return Level(705, seed);
    });

    [Scene("battle/pause")]
    private static void Pause(SceneContext scene)
    {
        Normal(scene);

        // By then the board is dealt; in a pause nothing moves.
        DelayedCalls.Add(scene, 0.8f, () => Screen_Battle.Director!.TogglePause());
    }

    private static FightStart Level(int level, int seed, int percent = 100) =>
        FightStarts.Of(Rows, SampleFights.Level(Rows, level, seed, percent));

    /// <summary>
    /// Needs at least one wave, as the index from the end throws on an empty list.
    /// </summary>
    private static FightStart LastWave(FightStart start) => start with { Waves = [start.Waves[^1]] };

    private static void Play(SceneContext scene, Func<int, FightStart> startOf)
    {
        var seed = 0;
        scene.Boot();
        new MadeUpPlayer().LogIn();
        PlayerModel.Instance.SetMusicSetting(true);
        PlayerModel.Instance.SetSoundSetting(true);
        Begin();

        void Begin()
        {
            // The model must hold the fight before the window is shown, because the screen reads
            // it from there when it opens.
            BattleServerModel.Instance.Take(startOf(++seed), isLocal: true);
            scene.ShowWindow(ScreenType.BATTLE_SCREEN);
            BattleManager.Instance.Ended += Again;
        }

        void Again(Fight ended)
        {
            // Begin subscribes anew for each fight; without this the end of the second fight would
            // call Again twice.
            BattleManager.Instance.Ended -= Again;
            DelayedCalls.Add(scene, 1.5f, Begin);
        }
    }
}
