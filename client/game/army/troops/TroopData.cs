namespace Tessaroon.Client;

/// <summary>One of the player's troops, or one that is only shown. A troop that changes is replaced by a new record.</summary>
public sealed class TroopData
{
    private const int LastDefaultId = 5, BasicBuffs = 3;

    /// <summary>For a record that is made from the table alone, the key of its row.</summary>
    public int ID { get; set; }

    public int Star { get; set; }
    public int Level { get; set; }
    public bool IsLock { get; set; }
    public int TeamPower { get; set; }
    public int Exp { get; set; }
    public bool IsNew { get; set; }
    [Uncalled] public List<string> teamInfos { get; set; } = [];
    public ConfTroops? ConfTroops { get; set; }

    /// <summary>Null, like the two that follow, for a record that is made from the table alone.</summary>
    public ConfTroopsUpLevel? ConfTroopsUpLevel { get; set; }

    public ConfBuffUp? ConfBuffUp { get; set; }
    public DTroop? DTroop { get; set; }

    /// <summary>The troop that a hero of its element has when he is given none.</summary>
    public bool IsDefault => ID <= LastDefaultId;

    public Sprite? Picture => GameIcon.Of(IconType.TroopsIcon, ConfTroops?.card);

    /// <summary>The ordinary teams that use it, in ascending order.</summary>
    public List<int>? Teams => EditTeamNewModel.Instance.GetTroopInTeamList(ID, true);

    /// <summary>Why it cannot be used up; null if it can.</summary>
    public Hindrance? Hindrance =>
        Teams is { Count: > 0 } ? Hindrance.InTeam
        : IsLock ? Hindrance.Locked with { TextKey = "barracks_level_up_panel_desc_003" }
        : EditTeamNewModel.Instance.IsTroopInAllianceWarDefTeam(ID, true) ? new("alliance_war_troop_in_war_team_txt", "Battle")
        : null;

    public static TroopData From(DTroop record)
    {
        var troop = new TroopData();
        troop.InitDataByDTroop(record);
        return troop;
    }

    public static int TeamSort(TroopData troop) => TeamTag.SortKey(troop.Teams);

    /// <summary>The experience that these troops give as material.</summary>
    public static int WorthOf(IEnumerable<TroopData> troops) => troops.Sum(troop => troop.ConfTroopsUpLevel?.supplyExp ?? 0);

    public void InitDataByDTroop(DTroop record)
    {
        Fill(record.confId, record.level);
        DTroop = record;
        ID = record.id;
        Exp = record.exp;
        IsLock = record.locked;
        IsNew = record.isNew;
        ConfTroopsUpLevel = ConfTroopsUpLevel.Get(ArmyGrowth.Key(Star, Level));
        ConfBuffUp = ConfTroops is null ? null : ConfBuffUp.Get(ArmyGrowth.Key(ConfTroops.buffUpID, Level));
    }

    public void InitDataByListID(int listID, int level) => Fill(listID, level);

    public void InitTroopDataBySnAndLevel(int sn, int level) => Fill(sn, level);

    public void ClearNewState() => IsNew = false;

    /// <summary>The percents that it gives at a level. A default troop names its first three even when they are 0.</summary>
    public List<(BuffKind Kind, int Value)> BuffsAt(int level)
    {
        if (IsDefault && ConfTroops is { } row) return [.. BuffKind.OfTroops.Take(BasicBuffs).Zip([row.buff1, row.buff2, row.buff3])];
        return BuffKind.Given(BuffKind.OfTroops, ConfTroops?.buffUpID, level);
    }

    private void Fill(int sn, int level)
    {
        ConfTroops = ConfTroops.Get(sn);
        ID = sn;
        Level = level;
        Star = ConfTroops?.star ?? 0;
        TeamPower = ArmyGrowth.TroopPower(Star, level);
    }
}
