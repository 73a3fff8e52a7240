namespace Tessaroon.Client;

/// <summary>One line-up of up to five heroes, each with a troop and an artifact, and its battle items.</summary>
public sealed class TeamData(int id)
{
    /// <summary>Teams above this id are numbered from it, and have no name of their own.</summary>
    internal const int MineTeams = (int)TeamType.VureRevFirstTeam - 1;

    private const int EventTeams = (int)TeamType.QuestChampionTeam - 1;

    /// <summary>A copy that shares nothing with the other.</summary>
    public TeamData(TeamData other)
        : this(other.teamId)
    {
        teamName = other.teamName;
        heroDict = new(other.heroDict);
        troopDict = new(other.troopDict);
        artifactDict = new(other.artifactDict);
        itemList = [.. other.itemList];
    }

    public static IEnumerable<int> Positions => Enumerable.Range(1, TeamRules.Positions);

    public int teamId { get; } = id;

    public string? teamName { get; set; }

    /// <summary>Hero ids by position; 0 is an emptied one.</summary>
    public Dictionary<int, long> heroDict { get; } = [];

    /// <summary>Troop ids by position. Up to 5 they mean the default troop.</summary>
    public Dictionary<int, int> troopDict { get; } = [];

    public Dictionary<int, int> artifactDict { get; } = [];

    public List<int> itemList { get; } = [];

    /// <summary>The player's own name for it, else "Team 3".</summary>
    public string TeamName
    {
        get => string.IsNullOrEmpty(teamName) ? GameText.Of("UI_Window_EditTeamScript_03", Number) : teamName;
        set => teamName = value;
    }

    /// <summary>The owned heroes, by position.</summary>
    public IEnumerable<HeroData> Heroes => Positions.Select(GetHeroData).OfType<HeroData>();

    /// <summary>An ascent makes a hero dearer, so a saved team may be.</summary>
    public bool IsTooCostly
    {
        get
        {
            GetTeamCostAndPower(out var cost, out _);
            return cost > EditTeamNewModel.CostLimit;
        }
    }

    private int Number => teamId switch
    {
        > EventTeams => teamId - EventTeams,
        > MineTeams => teamId - MineTeams,
        _ => teamId,
    };

    private IEnumerable<int> FilledPositions => Positions.Where(position => heroDict.GetValueOrDefault(position) > 0);

    public void SetTeamInfo(DTeam record)
    {
        Clear();
        foreach (var item in record.items)
        {
            heroDict[item.positionId] = item.heroId;
            troopDict[item.positionId] = item.troopId;
            artifactDict[item.positionId] = item.equipmentId;
        }

        itemList.AddRange(record.itemSns);
        teamName = teamId > MineTeams ? "" : record.teamName;
    }

    public DTeam SwitchProtoData()
    {
        var record = new DTeam { teamType = teamId, itemSns = [.. itemList], teamName = teamName };
        foreach (var position in FilledPositions)
        {
            var item = new DTeamItem { positionId = position, heroId = heroDict[position], troopId = OwnedTroopAt(position) };
            if (!ArtifactModel.Instance.IsArtifactSwitch) item.equipmentId = artifactDict.GetValueOrDefault(position);
            record.items.Add(item);
        }

        return record;
    }

    public List<DWarBattleHero> SwitchWarBattleData() => SwitchProtoData().items.ConvertAll(item =>
    {
        var hero = new DWarBattleHero { position = item.positionId, id = item.heroId, troopId = item.troopId };
        if (item.equipmentIdSpecified) hero.equipmentId = item.equipmentId;
        return hero;
    });

    public HeroData? GetHeroData(int position) => HeroModel.Instance.Find(heroDict.GetValueOrDefault(position));

    /// <summary>The owned troop, else the default troop of the hero who stands there, else null.</summary>
    public TroopData? GetTroopData(int position)
    {
        if (OwnedTroop(troopDict.GetValueOrDefault(position)) is { } owned) return owned;
        if (GetHeroData(position) is not { HasRow: true } hero) return null;
        var troop = new TroopData();
        troop.InitDataByListID(hero.ConfContract.relation, 1);
        return troop;
    }

    public ArtifactData? GetArtifactData(int position) => ArtifactModel.Instance.GetArtifactData(artifactDict.GetValueOrDefault(position));

    public bool TeamHeroIsEmpty() => !heroDict.Values.Any(IsOwned);

    public bool TeamHeroIsFull() => heroDict.Count >= TeamRules.Positions && heroDict.Values.All(IsOwned);

    public void GetTeamCostAndPower(out int cost, out int power)
    {
        var heroes = heroDict.Values.Select(HeroModel.Instance.Find).OfType<HeroData>().ToList();
        cost = heroes.Sum(hero => hero.TeamCost);
        power = heroes.Sum(hero => hero.FightNum)
            + troopDict.Values.Sum(troop => OwnedTroop(troop)?.TeamPower ?? 0)
            + artifactDict.Values.Sum(artifact => ArtifactModel.Instance.GetArtifactData(artifact)?.Power ?? 0);
    }

    /// <summary>Empties every place of a hero, troop or artifact that the player does not own any more.</summary>
    public void CheckTeamInvalidHeroAndTroop()
    {
        foreach (var position in FilledPositions.Where(position => GetHeroData(position) is null))
        {
            heroDict[position] = 0;
            troopDict[position] = 0;
        }

        foreach (var position in Positions)
        {
            if (troopDict.GetValueOrDefault(position) is > 0 and var troop && OwnedTroop(troop) is null) troopDict[position] = 0;
            if (artifactDict.GetValueOrDefault(position) > 0 && GetArtifactData(position) is null) artifactDict[position] = 0;
        }
    }

    public bool IsContainHero(long heroId) => heroId > 0 && heroDict.ContainsValue(heroId);

    /// <summary>Counts the token heroes who were no gift, or were given more than a day ago.</summary>
    [Uncalled]
    public int GetFreeHeroNum()
    {
        foreach (var position in FilledPositions.Where(position => GetHeroData(position) is null))
        {
            Log.Error($"hero is null id:{heroDict[position]}");
        }

        return Heroes.Count(hero => hero.DContractHero.isNFT && (!hero.IsPresent() || hero.IsPresentAndPass24H()));
    }

    /// <summary>Whether saving this team in place of the other would change nothing.</summary>
    public bool Equals(TeamData other) => (teamName ?? "") == (other.teamName ?? "")
        && itemList.SequenceEqual(other.itemList)
        && Positions.All(position => PlaceAt(position) == other.PlaceAt(position));

    public void ClearItem() => itemList.Clear();

    /// <summary>Id and name stay.</summary>
    public void Clear()
    {
        heroDict.Clear();
        troopDict.Clear();
        artifactDict.Clear();
        itemList.Clear();
    }

    private static bool IsOwned(long heroId) => HeroModel.Instance.Find(heroId) is not null;

    private static TroopData? OwnedTroop(int troopId) => TroopModel.Instance.IsInit ? TroopModel.Instance.GetDataByKey(troopId) : null;

    private int OwnedTroopAt(int position) =>
        troopDict.GetValueOrDefault(position) is > TeamRules.LastDefaultTroop and var troop ? troop : 0;

    private (long Hero, int Troop, int Artifact) PlaceAt(int position) =>
        (heroDict.GetValueOrDefault(position), OwnedTroopAt(position), Math.Max(0, artifactDict.GetValueOrDefault(position)));
}
