/*
 * Stages the raid windows as named scenes, without a server. Each scene goes through LogIn first,
 * which boots it, mutes sending and sets up the player, team and box progress. The scene then
 * opens its window, and where the window needs an opponent or battle logs, the matching server
 * message is handed straight to the model. ShowOpponent and ShowReport hold the steps that several
 * scenes share.
 */
namespace Tessaroon.Client;

/// <summary>The windows of the raids, with made-up opponents in place of the server's.</summary>
internal static class RaidScenes
{
    private const int Flags = 3;
    private const long Hour = 3_600_000;

    /// <summary>
    /// Log picks a name by its id, so log ids must stay within 0 to 5. The first name also serves
    /// as the opponent in ShowOpponent.
    /// </summary>
    private static readonly string[] Names = ["Mrs Porridge*", "Sugar Lump*", "Lullabert*", "Felix Felt*", "Second Sock*", "Yawnathan*"];

    [Scene("raids/opponent")]
    private static void Opponent(SceneContext scene) => ShowOpponent(scene);

    [Scene("raids/revenge")]
    private static void Revenge(SceneContext scene) => ShowOpponent(scene, logId: 4, power: 420, alliance: "");

    [Scene("raids/no-flag")]
    private static void NoFlag(SceneContext scene) => ShowOpponent(scene, flags: 0, wins: RaidRules.WinsForBox);

    [Scene("raids/flags")]
    private static void MoreFlags(SceneContext scene)
    {
        NoFlag(scene);
        scene.ShowWindow(WindowType.Window_OutOfPveEnergy, new Window_OutOfPveEnergyScript.Param(EnergyType.PvpEnergy));
    }

    /// <summary>
    /// No match result follows, so the window is left without an opponent.
    /// </summary>
    [Scene("raids/looking")]
    private static void Looking(SceneContext scene)
    {
        LogIn(scene);
        scene.ShowWindow(WindowType.WINDOW_RAIDSREADYTOBATTLE);
    }

    [Scene("raids/nobody")]
    private static void Nobody(SceneContext scene)
    {
        Looking(scene);
        RaidsModel.Instance.GiveUp();
    }

    /// <summary>For players with and without an alliance. No window shows it.</summary>
    [Scene("raids/name-plate")]
    private static void NamePlates(SceneContext scene)
    {
        LogIn(scene);
        var layer = LayerManager.GetLayerContainer(LayerType.WindowLayer).SceneObject;
        var plates = scene.Show("Window_Raids/NamePlates", layer).GetAllBelow<PvpPlayerInfoAutoSize>().ToList();
        plates[0].SetContent(MadeUpFaces.Address(3), 101L << 32, medalLv: 8, "Mrs Porridge*", "Kettle's On");
        plates[1].SetContent(MadeUpFaces.Address(4), 102L << 32, medalLv: 1, "Professor Nap*", null);
    }

    [Scene("raids/boxes")]
    private static void Boxes(SceneContext scene)
    {
        LogIn(scene);
        scene.ShowWindow(WindowType.Window_RaidBoxReward);
    }

    [Scene("raids/report")]
    private static void Report(SceneContext scene) => ShowReport(scene, () => [Lost(1, medals: -12), Lost(2, medals: -9, revenges: 0)]);

    [Scene("raids/report-won")]
    private static void WonReport(SceneContext scene) => ShowReport(scene, () => [Log(1, isWin: true, isAttacker: false, medals: 8)]);

    /// <summary>
    /// Covers attack and defence, each both won and lost, with the box already full.
    /// </summary>
    [Scene("raids/watchtower")]
    private static void Watchtower(SceneContext scene)
    {
        LogIn(scene, wins: RaidRules.WinsForBox);
        MadeUpCity.Grown();
        BattleLogModel.Instance.OnSCBattleLogInit(new()
        {
            logs =
            [
                Log(1, isWin: true, isAttacker: true, medals: 28, goods: 285), Lost(2, medals: -9, revenges: 0), Lost(3, medals: -12),
                Log(4, isWin: true, isAttacker: false, medals: 8), Log(5, isWin: false, isAttacker: true, medals: -7),
            ],
        });
        scene.ShowWindow(WindowType.Window_WatchTower);
    }

    /// <summary>
    /// The defaults give a player with flags left and a box still filling.
    /// </summary>
    private static void LogIn(SceneContext scene, int flags = Flags, int wins = 4)
    {
        scene.Boot();
        // Set after Boot and before the login, so that requests sent this way go nowhere and the
        // scenes supply the answers themselves.
        Net.SendWait = (_, _) => { };
        new MadeUpPlayer { Food = 4400 }.LogIn(human =>
        {
            human.medal = 1180;
            human.raidEnergy = flags;
            human.addRaidEnergyTime = MadeUpPlayer.Now;
        });
        TeamScenes.TakeTeam();
        WindowScenes.ShowBackdrop();
        // Only a count equal to WinsForBox makes the box full; the default of 4 is meant to leave
        // it filling.
        var status = wins == RaidRules.WinsForBox ? RaidBoxStatus.Full : RaidBoxStatus.Filling;
        PvpBoxModel.Instance.SCPvpBattleBoxUpdate(new() { progress = wins, status = (int)status });
    }

    private static void ShowOpponent(
        SceneContext scene, int logId = 0, int power = 1480, string alliance = "Kettle's On", int flags = Flags, int wins = 4)
    {
        LogIn(scene, flags, wins);
        // The window opens first and receives its opponent afterwards through the model. The same
        // logId goes to both the window and the result, 0 for an ordinary raid and 4 for the
        // revenge scene, so change them together.
        scene.ShowWindow(WindowType.WINDOW_RAIDSREADYTOBATTLE, new Window_RaidReadyToBattleScript.Param(default, logId));
        RaidsModel.Instance.SCPvpMatchResult(new()
        {
            result = true,
            pvpBattleParam = logId,
            opponentInfo = new()
            {
                isRobort = true, id = 7, name = Names[0], level = 42, medal = 1922, imageId = MadeUpFaces.Address(3),
                avatarInfo = 101L << 32, leagueName = alliance, heros = SampleHeroes.Of(LoadedRows.Instance, power, seed: 5),
                foodReward = 285, ironReward = 285, winMedal = 28, lossMedal = 12,
            },
        });
    }

    /// <summary>
    /// Takes a function so that the logs, whose times depend on MadeUpPlayer.Now, are built only
    /// after LogIn.
    /// </summary>
    private static void ShowReport(SceneContext scene, Func<List<DBattleLog>> raids)
    {
        LogIn(scene);
        BattleLogModel.Instance.OnSCBattleLogUpdate(new() { adds = raids() });
        scene.ShowWindow(WindowType.Window_EnemyRaid);
    }

    /// <summary>
    /// A raid lost in defence; zero revenges shows an entry with none left.
    /// </summary>
    private static DBattleLog Lost(int id, int medals, int revenges = 1)
    {
        var log = Log(id, isWin: false, isAttacker: false, medals, goods: -285);
        log.revengeAmount = revenges;
        return log;
    }

    /// <summary>
    /// Values derive from the id to keep entries distinct: id 3 has 1200 medals and lies 3 * 3 * 2
    /// = 18 hours back, so higher ids are older. Iron is five sixths of food in whole numbers, cut
    /// toward zero: 285 gives 237, and -285 gives -237.
    /// </summary>
    private static DBattleLog Log(int id, bool isWin, bool isAttacker, int medals, int goods = 0) => new()
    {
        id = id, type = (int)PvpLogType.MATCH, isWin = isWin, isAttacker = isAttacker, isRobot = true,
        targetId = id, targetName = Names[id], targetMedal = 400 * id, imageId = MadeUpFaces.Address(id), avatarInfo = 101L << 32,
        createTime = MadeUpPlayer.Now - id * id * 2 * Hour, medalChange = medals, foodChange = goods, ironChange = goods * 5 / 6,
    };
}
