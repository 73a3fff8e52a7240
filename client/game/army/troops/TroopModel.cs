namespace Tessaroon.Client;

/// <summary>The player's troops by their ids. The default troops are not among them.</summary>
public sealed class TroopModel : DataDictionary<int, TroopData>
{
    public static TroopModel Instance => Singleton<TroopModel>.Instance;

    public int UnseenCount => All.Count(troop => troop.IsNew);

    /// <summary>The materials of the latest level-up, which the server has removed by the time that the film shows them.</summary>
    public List<TroopData> LastFed { get; set; } = [];

    /// <summary>The level that the player's best Alchemy Lab lets a troop reach.</summary>
    public static int LevelCap(TroopData troop)
    {
        if (troop.ConfTroops is not { } kind) return troop.Level;
        return ArmyGrowth.TroopCap(kind, LabLevel is { } lab ? ConfToopsFormula.Get(lab) : null);
    }

    public static int? LabLevel => HomeModel.Instance.GetMaxLevelBuilding(eBuildingType.Magic)?.level;

    /// <summary>The troop of that id, or else the default troop of the element.</summary>
    [Uncalled]
    public TroopData GetHeroCarryTroopData(int troopId, int relation)
    {
        if (IsInit && GetDataByKey(troopId) is { } owned) return owned;
        var troop = new TroopData();
        troop.InitDataByListID(relation, 1);
        return troop;
    }

    /// <summary>The best troop for a hero that is not placed yet, or else the id of the default troop.</summary>
    /// <param name="teamTroops">Its values are the troops that are placed.</param>
    public int GetTeamTroopID(Dictionary<int, int> teamTroops, int relation, int star) => All
        .Where(troop => TeamRules.CanCarry(relation, star, troop.ConfTroops) && !teamTroops.ContainsValue(troop.ID))
        .OrderByDescending(troop => troop.Star).ThenByDescending(troop => troop.Level).ThenBy(troop => troop.ConfTroops!.sn)
        .FirstOrDefault()?.ID ?? relation;

    public List<TroopData> GetSameRelationTroops(int relation) => [.. All.Where(troop => troop.ConfTroops?.relation == relation)];

    /// <summary>Whether the player owns a troop of that kind.</summary>
    [Uncalled]
    public bool HasTroopData(int sn) => All.Any(troop => troop.ConfTroops?.sn == sn);

    public void ClearNewState()
    {
        foreach (var troop in All) troop.ClearNewState();
    }

    public override void OnSessionEnded()
    {
        base.OnSessionEnded();
        LastFed = [];
    }
}
