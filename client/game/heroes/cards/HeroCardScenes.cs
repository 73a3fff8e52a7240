namespace Tessaroon.Client;

/// <summary>Hero cards in the states that their contexts bring about.</summary>
public static class HeroCardScenes
{
    private const int Columns = 5;

    [Scene("heroes/cards")]
    private static void ShowCards(SceneContext scene)
    {
        var heroes = HeroScenes.LogIn(scene);
        heroes[1].IsNew = heroes[2].IsNew = true;
        heroes[6].IsLock = true;
        Window_HeroLevelUpScript.ReturnHeroDatas.Add(heroes[7]);
        EditTeamNewModel.Instance.SCTeamUpdate(new() { teams = [Team(1, heroes[2], heroes[5]), Team(3, heroes[5], heroes[10]), Team(4, heroes[5])] });
        var page = Page(scene);
        for (var i = 0; i < heroes.Length; i++)
        {
            var context = (i / Columns) switch
            {
                0 => OpenHeroInfoType.FromHeroList,
                1 => OpenHeroInfoType.FromHeroLevelUp,
                2 => OpenHeroInfoType.FromHeroBreakUp,
                _ => OpenHeroInfoType.FromRaids,
            };
            HeroItem_New.GetHeroItem(page).IniUI(i < heroes.Length - 1 ? heroes[i] : null, context, showteam: true, action: _ => { });
        }
    }

    [Scene("heroes/token-cards")]
    private static void ShowTokenCards(SceneContext scene)
    {
        var heroes = HeroScenes.LogIn(scene);
        var records = Array.ConvertAll(heroes, hero => hero.DContractHero);
        records[0].isNFT = records[1].isNFT = true;
        records[0].tokenId = 4711;
        records[0].historyRank = 4;
        records[2].marketInfo = new() { price = "12.5" };
        records[3].cdTime = MadeUpPlayer.Now + TimeSpan.MillisecondsPerHour;
        records[4].presentTime = MadeUpPlayer.Now;
        records[4].talents.AddRange([1, 2, 3]);
        var page = Page(scene);
        foreach (var hero in heroes[..Columns]) HeroItem_NewNFT.GetHeroItem(page).IniUI(hero, OpenHeroInfoType.FromHeroList);

        var gift = heroes[0].passiveSkillId;
        records[0].passiveSkills.Add(new() { sn = gift, level = 2, exp = 15 });
        CellTemplates.Add<SkillItemNFT>(SkillItemNFT.Template, Cell(page))
            .SetData(gift, 2, heroes[0], isNew: true, showToMarketButton: false);
        CellTemplates.Add<SkillItemNFT>(SkillItemNFT.Template, Cell(page)).RefreshSkillInfoStatus(isHaveSkill: false, showRandomIcon: true);
        var guest = new ZombieData();
        guest.InitBySn(ConfZombie.array[^1].sn);
        ZombieBattleResultItem.GetZombieBattleResultItem(page).InitUI(guest);
        CellTemplates.Add<ZombieItem>("Window_Hero/ZombieItem", page).SetData();
    }

    [Scene("heroes/team-places")]
    private static void ShowTeamPlaces(SceneContext scene)
    {
        var heroes = HeroScenes.LogIn(scene);
        heroes[0].DContractHero.talents.AddRange([1, 2]);
        var page = Page(scene);
        Place().IniUI(heroes[0], OpenHeroInfoType.None, OpenHeroInfoFrom.Own);
        Place().IniUI(null, OpenHeroInfoType.None, OpenHeroInfoFrom.Own);
        Place().SetHeroDataHp(heroes[4], 1, OpenHeroInfoType.FromAllianceWarEnemy, OpenHeroInfoFrom.Other);
        Place().SetHeroDataHp(heroes[5], 0, OpenHeroInfoType.FromAllianceWarEnemy, OpenHeroInfoFrom.Other);
        Place().IniUI(null, OpenHeroInfoType.FromRaids, OpenHeroInfoFrom.Other);
        RaidHeroTroopInfoScript.GetListItemBox(Cell(page)).InitUi(1, heroes[9]);
        RaidHeroTroopInfoScript.GetListItemBox(Cell(page)).InitUi(2, null);
        var troop = new TroopData();
        troop.InitDataByListID(ConfTroops.array[^1].sn, 7);
        RaidsTroopsItemScript.GetTroopsItem(Cell(page)).InitUI(troop);

        RaidsHeroItemInfoScript Place() => RaidsHeroItemInfoScript.GetHeroItem(Cell(page));
    }

    private static DTeam Team(int number, params HeroData[] heroes) => new()
    {
        teamType = number,
        teamName = "",
        items = [.. heroes.Select((hero, index) => new DTeamItem { positionId = index + 1, heroId = hero.ID })],
    };

    /// <summary>For what has a size of its own, which the sheet would overrule.</summary>
    private static SceneObject Cell(SceneObject page) => new("Cell", page.Transform);

    private static SceneObject Page(SceneContext scene) => scene.Show("Window_Hero/CardSheet").Find("Window/Cards")!;
}
