namespace Tessaroon.Client;

// What the editor does to the copy of a team. The saved teams change only when the server says so.
public sealed partial class EditTeamNewModel
{
    private const int AnyStar = int.MaxValue;

    public int OperateTeamId { get; set; }

    /// <summary>The marked position, from 1; 0 while none is marked.</summary>
    public int OperatePosition { get; set; }

    /// <summary>The hero, troop or artifact that is being placed.</summary>
    public long OperateDataId { get; set; }

    public static int CostLimit => TeamRules.CostLimit(LoadedRows.Instance, PlayerModel.Instance.Level);

    /// <summary>The battle items in the bag, the plainest first.</summary>
    public static List<ItemData> BattleItems(int limitStar = AnyStar) =>
    [
        .. ConfItem.array.Where(row => TeamRules.IsBattleItem(row) && row.star <= limitStar)
            .Select(row => BagItem(row.sn)).OfType<ItemData>(),
    ];

    public void CancelEditTeamOperate()
    {
        OperateTeamId = OperatePosition = 0;
        OperateDataId = 0;
    }

    /// <summary>A hero takes over the troop of the position. Any id that is no owned hero empties it.</summary>
    public void SetTeamHeroInfo(int teamId, int position, long upHeroId, int troopLimitStar = AnyStar)
    {
        var copy = GetEditTeamData(teamId);
        copy.heroDict[position] = upHeroId;
        if (HeroModel.Instance.Find(upHeroId) is { } hero)
        {
            RefreshTeamTroopAndArtifact(copy, position, hero, troopLimitStar);
        }
        else
        {
            copy.troopDict[position] = 0;
            copy.artifactDict[position] = 0;
        }

        NotifyChange();
    }

    /// <summary>Takes off a troop that the hero cannot carry, and replaces such an artifact by the best free one that he can.</summary>
    public void RefreshTeamTroopAndArtifact(TeamData editTeamData, int position, HeroData heroData, int troopLimitStar)
    {
        if (!heroData.HasRow) return;
        DropUnfitTroop(editTeamData, position);
        if (CanCarry(heroData, editTeamData.GetArtifactData(position))) return;
        var row = heroData.ConfContract;
        editTeamData.artifactDict[position] = ArtifactModel.Instance.GetTeamArtifactId(editTeamData.artifactDict, row.relation, row.star);
    }

    public void SetTeamTroopInfo(int teamId, int position, int upTroopId)
    {
        GetEditTeamData(teamId).troopDict[position] = upTroopId;
        NotifyChange();
    }

    /// <summary>A hero without a troop of his own gets the best free one that suits him.</summary>
    public void FindTroop(int teamId, int position)
    {
        var copy = GetEditTeamData(teamId);
        if (copy.GetHeroData(position)?.ConfContract is not { } row || copy.GetTroopData(position) is { IsDefault: false }) return;
        SetTeamTroopInfo(teamId, position, TroopModel.Instance.GetTeamTroopID(copy.troopDict, row.relation, row.star));
    }

    /// <summary>
    /// Heroes change their troops and artifacts for stronger ones that nobody in the team has.
    /// The power that players read decides, not the stars as in <see cref="FindTroop"/>, so the team's number never falls.
    /// </summary>
    public void TakeBetterGear(int teamId)
    {
        var copy = GetEditTeamData(teamId);

        // Who has the most stars chooses first, since what he lays down may suit the others.
        var bearers = from position in TeamData.Positions
                      let hero = copy.GetHeroData(position)
                      where hero is { HasRow: true }
                      orderby hero.ConfContract.star descending
                      select (position, hero.ConfContract);
        foreach (var (position, row) in bearers)
        {
            var troop = TroopModel.Instance.All
                .Where(each => TeamRules.CanCarry(row, each.ConfTroops) && !copy.troopDict.ContainsValue(each.ID))
                .MaxBy(each => each.TeamPower);
            var ownTroop = copy.GetTroopData(position) is { IsDefault: false } carried ? carried.TeamPower : 0;
            if (troop?.TeamPower > ownTroop) copy.troopDict[position] = troop.ID;

            if (!ArtifactModel.Instance.IsOpen) continue;
            var artifact = ArtifactModel.Instance.GetArtifactDatas()
                .Where(each => TeamRules.CanCarry(row, each.ConfArtifacts) && !copy.artifactDict.ContainsValue(each.Id))
                .MaxBy(each => each.Power);
            if (artifact?.Power > (copy.GetArtifactData(position)?.Power ?? 0)) copy.artifactDict[position] = artifact.Id;
        }

        NotifyChange();
    }

    /// <summary>A troop that its new hero cannot carry comes off.</summary>
    public void SwitchTroopInfo(int teamId, int pos1, int pos2)
    {
        var copy = GetEditTeamData(teamId);
        Swap(copy.troopDict, pos1, pos2);
        DropUnfitTroop(copy, pos1);
        DropUnfitTroop(copy, pos2);
        NotifyChange();
    }

    public void SetTeamArtifactInfo(int teamId, int position, int upArtifactId)
    {
        GetEditTeamData(teamId).artifactDict[position] = upArtifactId;
        NotifyChange();
    }

    /// <summary>An artifact that its new hero cannot carry comes off, and the player is asked first.</summary>
    public void SwitchArtifactInfo(int teamId, int pos1, int pos2)
    {
        if (Fits(pos1, pos2) && Fits(pos2, pos1))
        {
            Switch();
            return;
        }

        WindowManager.ShowWindow(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param(
            GameText.Of("UI_Window_Artifact_TwiceNotarize_05"), GameText.Of("UI_Window_Artifact_TwiceNotarize_04"),
            NotarizeAc: Confirm, NotarizeID: "UI_Window_TwiceNotarize_05", CancelID: "UI_Window_TwiceNotarize_08"));

        bool Fits(int from, int to) => GetEditTeamData(teamId) is var copy
            && (copy.GetArtifactData(from) is not { } artifact || copy.GetHeroData(to) is not { } hero || CanCarry(hero, artifact));

        void Confirm()
        {
            CloseDialog();
            Switch();
        }

        void Switch()
        {
            var artifacts = GetEditTeamData(teamId).artifactDict;
            if (!Fits(pos1, pos2)) artifacts[pos1] = 0;
            if (!Fits(pos2, pos1)) artifacts[pos2] = 0;
            Swap(artifacts, pos1, pos2);
            NotifyChange();
        }
    }

    /// <summary>Two heroes change places, each with his troop and artifact.</summary>
    public void SwitchPlaces(int teamId, int pos1, int pos2)
    {
        var copy = GetEditTeamData(teamId);
        Swap(copy.heroDict, pos1, pos2);
        Swap(copy.troopDict, pos1, pos2);
        Swap(copy.artifactDict, pos1, pos2);
        NotifyChange();
    }

    /// <param name="itemDict">Item ids by their place; 0 is an empty one.</param>
    public void SetTeamItemInfo(int teamId, Dictionary<int, int>? itemDict)
    {
        var copy = GetEditTeamData(teamId);
        copy.ClearItem();
        copy.itemList.AddRange(itemDict?.Values.Where(id => id > 0) ?? []);
    }

    /// <summary>The first item that the team does not carry, or 0.</summary>
    public int GetFillItemId(List<ItemData> allItemList, List<int> teamItemList) =>
        allItemList.Select(item => item.ID).FirstOrDefault(id => !teamItemList.Contains(id));

    /// <summary>Drops the items that have run out, and fills the free places from the bag.</summary>
    public void FillItem(int teamId, int limitStar = AnyStar)
    {
        var carried = GetEditTeamData(teamId).itemList;
        var bag = BattleItems(limitStar);
        carried.RemoveAll(id => BagItem(id) is null);
        while (carried.Count < TeamRules.ItemPlaces && GetFillItemId(bag, carried) is > 0 and var id) carried.Add(id);
    }

    public void SetTeamName(int teamId, string teamName) => GetEditTeamData(teamId).TeamName = teamName;

    /// <summary>Whether a hero of that cost on <see cref="OperatePosition"/> would be more than the player's level allows.</summary>
    public bool GetTeamCostIsExceed(int teamId, int newCost)
    {
        var copy = GetEditTeamData(teamId);
        var others = copy.heroDict.Keys.Where(position => position != OperatePosition);
        return newCost + others.Sum(position => copy.GetHeroData(position)?.TeamCost ?? 0) > CostLimit;
    }

    /// <summary>Fills the empty positions with the strongest heroes whom the cost allows.</summary>
    public TeamData AutoFillHeroAndTroop(int teamId)
    {
        var copy = GetEditTeamData(teamId);
        List<HeroData> candidates = [.. HeroModel.Instance.All.OrderByDescending(hero => hero.FightNum)];
        foreach (var position in TeamData.Positions)
        {
            if (copy.GetHeroData(position) is { } hero) RefreshTeamTroopAndArtifact(copy, position, hero, AnyStar);
            else SetTeamHeroInfo(teamId, position, GetAutoFillHeroId(copy, ref candidates));
        }

        return copy;
    }

    /// <summary>Takes candidates off the list until one may join the team; 0 if none may.</summary>
    public long GetAutoFillHeroId(TeamData teamData, ref List<HeroData> heroDatas)
    {
        teamData.GetTeamCostAndPower(out var cost, out _);
        var found = heroDatas.FindIndex(hero => hero.TeamCost <= CostLimit - cost && !teamData.IsContainHero(hero.ID) && MayJoin(hero));
        var id = found < 0 ? 0 : heroDatas[found].ID;
        heroDatas.RemoveRange(0, found < 0 ? heroDatas.Count : found + 1);
        return id;

        bool MayJoin(HeroData hero) => teamData.teamId switch
        {
            WarAttack => !IsAllianceWarAtkTeamUsed(hero.ID),
            WarDefence => hero.DContractHero.isNFT,
            _ => true,
        };
    }

    private static bool CanCarry(HeroData hero, ArtifactData? artifact) =>
        hero.HasRow && TeamRules.CanCarry(hero.ConfContract, artifact?.ConfArtifacts);

    private static void DropUnfitTroop(TeamData team, int position)
    {
        if (team.GetHeroData(position) is not { HasRow: true } hero) return;
        if (!TeamRules.CanCarry(hero.ConfContract, team.GetTroopData(position)?.ConfTroops)) team.troopDict[position] = 0;
    }

    private static void Swap<T>(Dictionary<int, T> ids, int first, int second)
        where T : struct => (ids[first], ids[second]) = (ids.GetValueOrDefault(second), ids.GetValueOrDefault(first));
}
