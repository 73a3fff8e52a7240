namespace Tessaroon.Client;

/// <summary>The tarot with made-up pools.</summary>
public static class TarotScenes
{
    private const long Hour = 3_600_000;

    private static readonly int[] Choice = [101, 201, 202, 301, 302, 304];

    /// <summary>Gives the player a tarot day in that state, with 19 gems gained.</summary>
    /// <param name="opened">The rewards that are out, by position.</param>
    public static void Deal(ActivityModel.TarotState state, params int[] opened)
    {
        var rules = new DActivityTarotConf { sn = 1, endTime = MadeUpPlayer.Now + 53 * Hour, flopCount = 3 };
        rules.diamondTaskConf.AddRange(((int[])[5, 10, 15]).Select(gems => new DActiveDiamondTaskConf { count = gems }));
        rules.poolConfs.Add(Pool(1, (RootType.HERO, 10101, 1), (RootType.ARTIFACT, 40402, 1), (RootType.RESOURCE, 1, 100)));
        rules.poolConfs.Add(Pool(
            2, (RootType.RESOURCE, 1, 20), (RootType.ITEM, 4001, 2), (RootType.ITEM, 2003, 3), (RootType.ITEM, 1002, 3)));
        rules.poolConfs.Add(Pool(
            3, (RootType.ITEM, 5005, 2), (RootType.ARTIFACT, 40103, 1), (RootType.ARTIFACT, 40304, 1), (RootType.RESOURCE, 2, 1000),
            (RootType.RESOURCE, 3, 1000)));
        var day = new DActivityTarot
        {
            dayEndTime = MadeUpPlayer.Now + 5 * Hour,
            isStart = state == ActivityModel.TarotState.Start ? 1 : 0,
            useFlopCount = opened.Count(sn => sn > 0),
            dayGainDiamond = 19,
        };
        day.selectSns.AddRange(state == ActivityModel.TarotState.None ? [] : Choice);
        day.openSns.AddRange(opened);
        var report = new SCActivityTarotInit { tarot = day, tarotConf = rules };
        report.selectSns.AddRange(Choice.Take(4));
        ActivityModel.Instance.SCActivityTarotInit(report);
        ActivityModel.Instance.SetLastPlayAnimDiamond((int)day.dayGainDiamond);
    }

    [Scene("tarot/choice")]
    private static void ShowChoice(SceneContext scene)
    {
        Begin(scene, ActivityModel.TarotState.None);
        scene.ShowWindow(WindowType.Window_TarotSelect);
    }

    [Scene("tarot/laid")]
    private static void ShowLaid(SceneContext scene)
    {
        Begin(scene, ActivityModel.TarotState.Select);
        scene.ShowWindow(WindowType.Window_TarotDrawCard);
    }

    [Scene("tarot/draw")]
    private static void ShowDraw(SceneContext scene)
    {
        Begin(scene, ActivityModel.TarotState.Start, 0, 0, 0, 0, 201);
        scene.ShowWindow(WindowType.Window_TarotDrawCard);
    }

    [Scene("tarot/done")]
    private static void ShowDone(SceneContext scene)
    {
        Begin(scene, ActivityModel.TarotState.Start, 304, 0, 101, 0, 201);
        ActivityModel.Instance.dayGainDiamond = 30;
        ActivityModel.Instance.SetLastPlayAnimDiamond(30);
        scene.ShowWindow(WindowType.Window_TarotDrawCard);
    }

    /// <summary>As another server may offer it.</summary>
    [Scene("tarot/films")]
    private static void ShowFilms(SceneContext scene)
    {
        Begin(scene, ActivityModel.TarotState.Start, 304, 0, 101);
        ActivityModel.Instance.sumPlayAdvertCount = 2;
        scene.ShowWindow(WindowType.Window_TarotDrawCard);
    }

    [Scene("tarot/chances")]
    private static void ShowChances(SceneContext scene)
    {
        ShowDraw(scene);
        scene.ShowWindow(WindowType.Window_TarotRewardsRecord);
    }

    [Scene("tarot/gems")]
    private static void ShowGems(SceneContext scene)
    {
        Begin(scene, ActivityModel.TarotState.Start);
        ActivityModel.Instance.SetLastPlayAnimDiamond(3);
        scene.ShowWindow(WindowType.Window_TarotDrawCard);
    }

    private static void Begin(SceneContext scene, ActivityModel.TarotState state, params int[] opened)
    {
        MissionScenes.LogIn(scene);
        Deal(state, opened);
    }

    private static DActivityTarotRewardPoolConf Pool(int group, params (RootType Kind, int Id, int Count)[] rewards)
    {
        var pool = new DActivityTarotRewardPoolConf { group = group, selectCount = group };
        pool.items.AddRange(rewards.Select((reward, index) => new DActivityTarotRewardPoolItemConf
        {
            sn = group * 100 + index + 1,
            bonusType = (int)reward.Kind,
            bonusSn = reward.Id,
            bonusAmount = reward.Count,
            blink = group == 1 ? 1 : 0,
            weight = group * 10 - 5,
        }));
        return pool;
    }
}
