namespace Tessaroon.Client;

/// <summary>One hero: the server's record joined with his rows, and the values that follow from both. It is a snapshot.</summary>
public sealed partial class HeroData
{
    public long ID { get; set; }

    /// <summary>A locked hero cannot be chosen to leave.</summary>
    public bool IsLock { get; set; }

    public DContractHero DContractHero { get; private set; } = new();

    /// <summary>Null only where <see cref="HasRow"/> is false, and no collection keeps such a hero.</summary>
    public ConfContractHero ConfContract { get; private set; } = null!;

    public ConfClass? ConfClass { get; private set; }
    public ConfTalentClassRelation? ConfTalentClassRelation { get; private set; }
    public string Name { get; private set; } = "";
    public int HeroLevel { get; private set; }

    /// <summary>The level counted over all ranks.</summary>
    public int LastHeroLevel { get; private set; }

    /// <summary>The hero's power.</summary>
    public int FightNum { get; private set; }

    /// <summary>With talents, without troop and artifact.</summary>
    public Stats Stats { get; private set; }

    public int Attack => Stats.Attack;
    public int Defence => Stats.Defence;
    public int Hp => Stats.Health;
    public int CurHp { get; set; }
    public ConfHeroUpLevel? ConfHeroUpLevel { get; private set; }

    /// <summary>Only the heroes of other players come with their troop and artifact.</summary>
    public TroopData? carryTroop { get; private set; }

    public ArtifactData? carryArtifact { get; private set; }
    public bool IsNew { get; set; }
    public int passiveSkillId { get; private set; }
    public int passiveSkillLevel { get; private set; }

    public bool HasRow => ConfContract is not null;
    public int Rank => DContractHero.rank;
    public int TeamCost => GetTeamCost(Rank);
    public int LevelCap => HeroFormula.LevelCap(ConfContract, Rank);

    private static LoadedRows Rows => LoadedRows.Instance;

    public static HeroData From(DContractHero record)
    {
        var hero = new HeroData();
        hero.InitContractHero(record);
        return hero;
    }

    /// <summary>A hero of that row whom nobody owns.</summary>
    public static HeroData Preview(int sn, int level = 1, int rank = 1, int skillLevel = 1)
    {
        var hero = new HeroData();
        hero.InitDataBySn(sn, level, rank, skillLevel);
        return hero;
    }

    public void InitContractHero(DContractHero dContractHero)
    {
        DContractHero = dContractHero;
        ConfContract = ConfContractHero.Get(dContractHero.confId)!;
        ID = dContractHero.id;
        IsNew = dContractHero.isNew;
        if (!HasRow)
        {
            Log.Error($"ConfContract is null dContractHero.confId:{dContractHero.confId}");
            return;
        }

        Name = GameText.Of(ConfContract.name);
        ConfHeroUpLevel = HeroFormula.LevelRow(Rows, ConfContract, Rank, dContractHero.level);
        ConfClass = ConfClass.Get(ConfContract.heroClass);
        ConfTalentClassRelation = Talents.TreeOf(Rows, ConfContract);
        SetLevel();
        SetPassiveSkill();
        RefreshHeroData();
    }

    /// <summary>May be run again after the record was changed in place.</summary>
    public void InitData(DContractHero dHero)
    {
        IsLock = false;
        InitContractHero(dHero);
    }

    /// <summary>Another player's hero. Without a troop he has the default one of his element.</summary>
    public void InitData(DContractHero dHero, int troopSn, int troopLevel, int artifactSn, int artifactLevel, int artifactRank, int curhp)
    {
        InitData(dHero);
        if (!HasRow) return;
        CurHp = curhp;
        carryTroop = new();
        if (troopSn == 0) carryTroop.InitDataByListID(ConfContract.relation, 1);
        else carryTroop.InitTroopDataBySnAndLevel(troopSn, troopLevel);
        carryArtifact = new();
        carryArtifact.SetArtifactDataBySn(artifactSn, artifactLevel, artifactRank);
    }

    public void InitDataBySn(int id, int _level, int _rank, int skillLevel)
    {
        InitData(ConfContractHero.Get(id) is { } row ? HeroFormula.NewRecord(row, _rank, _level, skillLevel) : new() { confId = id });
        passiveSkillId = 0;
    }

    /// <summary>For when the server has switched talents on or off.</summary>
    public void RefreshHeroData()
    {
        SetPropertyValue();
        FightNum = GetPower();
    }

    public void SetLevel()
    {
        HeroLevel = DContractHero.level;
        LastHeroLevel = HasRow ? HeroFormula.TotalLevel(ConfContract, Rank, HeroLevel) : HeroLevel;
    }

    public void SetPropertyValue() => Stats = HasRow ? StatsAt(Rank, HeroLevel) : default;

    /// <summary>What this hero's stats would be at another rank and level, with the talents that he has now.</summary>
    public Stats StatsAt(int rank, int level)
    {
        var atk = BattleUtils.getCHeroAtk(DContractHero, ConfContract, rank, level);
        var def = BattleUtils.getCHeroDef(DContractHero, ConfContract, rank, level);
        var hp = BattleUtils.getCHeroHp(DContractHero, ConfContract, rank, level);
        InitTalentPro(DContractHero, ref atk, ref def, ref hp);
        return new(atk, def, hp);
    }

    public void InitTalentPro(DContractHero contractHero, ref int atk, ref int def, ref int hp)
    {
        if (contractHero.talents.Count == 0 || !TalentModel.Instance.TalentSwitch) return;
        var inForce = TalentModel.FilterTalent(contractHero.talents, contractHero.rank, contractHero.level, contractHero.skillLevel);
        (atk, def, hp) = Talents.BonusesOf(Rows, inForce).Raise(new(atk, def, hp));
    }

    public void SetPassiveSkill()
    {
        (passiveSkillId, passiveSkillLevel) = Talents.SkillOf(Rows, DContractHero.talents);
        if (passiveSkillId < 1) passiveSkillId = ConfClass?.passiveSkillId ?? 0;
    }

    public int GetPower() => HeroFormula.Power(DContractHero, ConfContract, Stats)
        + (TalentModel.Instance.TalentSwitch ? Talents.Power(Rows, DContractHero.talents, ConfContract) : 0);

    public int GetTeamCost(int rank) => HeroFormula.TeamCost(Rows, ConfContract, rank);

    public void ClearNewState() => IsNew = false;
}
