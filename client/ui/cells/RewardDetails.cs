namespace Tessaroon.Client;

/// <summary>What a tap on a reward shows: a tip beside the cell, or the window of a hero, troop or artifact.</summary>
internal static class RewardDetails
{
    /// <summary>A sweep lifts the window of its rewards to a level at which a troop's window would close it.</summary>
    private const int AboveRewards = Window_UseLootTicketsScript.AboveLevelWindow + 1;

    /// <param name="cell">The cell's place in world units.</param>
    public static void Show(RootType kind, int id, long count, Vector2 cell, PageTipType page = PageTipType.Common)
    {
        switch (kind)
        {
            case RootType.RESOURCE:
                ShowResource(id, cell + new Vector2(0.2f, 0.9f), HelpPlace.Reward);
                break;
            case RootType.ITEM:
                ShowItem(id, count, cell + new Vector2(0, -0.4f), page);
                break;
            case RootType.HERO when ConfContractHero.Get(id) is { } hero:
                ShowHero(id, hero.titleLv.LastOrDefault(1), hero.maxTitle, OpenHeroInfoType.FromSummonNormal);
                break;
            case RootType.TROOP when ConfTroops.Get(id) is { } troop:
                ShowTroop(id, troop.maxLevel, OpenTroopInfoType.FromSummon);
                break;
            case RootType.HEADICON:
                TipManager.Instance.HeadItemTips(id, cell);
                break;
            case RootType.ARTIFACT when ConfArtifacts.Get(id) is not null:
                ShowArtifact(id);
                break;
            case RootType.ExpItem when ConfContractExp.Get(id) is { } item:
                ShowWords(item.name, item.dec, cell + Vector2.UnitY);
                break;
            case RootType.Zombie when ConfZombie.Get(id) is { } zombie:
                ShowWords(zombie.name, zombie.des, cell + Vector2.UnitY);
                break;
            case RootType.Qorb:
                ShowResource(ResourceIds.SunCoin, cell + Vector2.UnitY);
                break;
            case RootType.FakeItem when ConfNewDropGroups.Get(id) is { } group:
                ShowWords(group.name, group.tipContent, cell + new Vector2(0.2f, 0.9f));
                break;
            case RewardLook.PlayerExperience:
                ShowResource(ResourceIds.Experience, cell + new Vector2(0, -0.7f));
                break;
        }
    }

    public static void ShowWords(string titleKey, string? contentKey, Vector2 point, params ReadOnlySpan<object?> arguments)
    {
        var texts = LanguageManager.Instance;
        TipManager.Instance.ShowCommonTip(texts.GetLanguageText(titleKey), texts.GetLanguageText(contentKey, arguments), point);
    }

    public static void ShowResource(int id, Vector2 point, HelpPlace place = HelpPlace.Counter)
    {
        if (ResourceHelp.Of(id, place) is var (title, text)) TipManager.Instance.ShowCommonTip(title, text, point);
    }

    public static void ShowItem(int id, long count, Vector2 point, PageTipType page)
    {
        if (ConfItem.Get(id) is null) return;
        var item = new ItemData();
        item.InitDataBySn(id, int.CreateSaturating(count));
        TipManager.Instance.ShowItemTip(item, point, 0, false, page);
    }

    /// <summary>With the count that the player has in the bag.</summary>
    public static void ShowOwnItem(int id, Vector2 point, bool isTask) =>
        TipManager.Instance.ShowItemTip(ItemModel.Instance.GetDataByKey(id), point, id, isTask);

    public static void ShowHero(int id, int level, int rank, OpenHeroInfoType from)
    {
        var hero = new HeroData();
        hero.InitDataBySn(id, level, rank, 1);
        WindowManager.ShowWindow(WindowType.WINDOW_HEROINFO, new Window_HeroInfoScript.Param(hero, from));
    }

    public static void ShowTroop(int id, int level, OpenTroopInfoType from)
    {
        var troop = new TroopData();
        troop.InitDataByListID(id, level);
        WindowManager.ShowWindow(WindowType.Window_TroopInfo, new Window_TroopInfoScript.Param(troop, from), windowLevel: AboveRewards);
    }

    private static void ShowArtifact(int id)
    {
        var artifact = new ArtifactData();
        artifact.SetArtifactDataBySn(id, 0);
        WindowManager.ShowWindow(WindowType.Window_ArtifactInfo, new Window_ArtifactInfoScript.Param(ArtifactInfoType.AIT_One, artifact));
    }
}
