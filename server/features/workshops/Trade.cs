namespace Tessaroon.Server;

/// <summary>All in which crafting and training differ: their buildings, their rows, what comes out, and their messages.</summary>
internal abstract class Trade
{
    public static Trade Crafting { get; } = new CraftingTrade();

    public static Trade Training { get; } = new TrainingTrade();

    /// <summary>Null for a building that is no workshop.</summary>
    public static Trade? Of(Building building) => building.Row.buildingClass switch
    {
        BuildingIds.Forge or BuildingIds.HunterLodge => Crafting,
        BuildingIds.TrainingCamp => Training,
        _ => null,
    };

    /// <summary>The researched formulas. After adding one, report the workshops.</summary>
    public abstract ISet<int> Known(Player player);

    /// <summary>Those of this type of building, of any level, with the prices and times that hold in it.</summary>
    public abstract IEnumerable<WorkshopFormula> FormulasOf(Building building);

    /// <exception cref="Refusal">The building lacks something other than goods to start a batch.</exception>
    public virtual void RequireStaff(Building building)
    {
    }

    /// <summary>What so many units of the running batch turn out to be.</summary>
    public abstract List<int> Make(Player player, Building building, int units);

    /// <summary>Gives the player what is ready, from the front, answers the request and says how many units he took.</summary>
    public abstract int HandOut(Player player, Building building, List<int> ready);

    public abstract msg_base Describe(Player player, Building building, DCommonBuilding record);

    public abstract msg_base ResearchComplete(int buildingId, int sn);

    public abstract msg_base ResearchCollected(int sn);

    public abstract msg_base Made(int buildingId, int sn, List<int> units);

    public abstract msg_base Stopped(int buildingId, int sn);
}
