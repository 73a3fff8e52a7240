namespace Tessaroon.Server;

/// <summary>A player's troops or artifacts. An id is never given twice.</summary>
public abstract class GearStore : IPossession
{
    public List<Gear> All { get; set; } = [];

    /// <summary>The low ids belong to the default troops.</summary>
    public int LastId { get; set; } = 100;

    /// <summary>Whether "grow" has given its share.</summary>
    public bool IsGrown { get; set; }

    public Gear? Find(int id) => All.Find(gear => gear.Id == id);

    /// <summary>One of <see cref="RewardTypes"/>.</summary>
    internal abstract int Type { get; }

    internal abstract bool Knows(int sn);

    /// <summary>The message that tells the client of a change.</summary>
    internal abstract msg_base Update(IEnumerable<Gear> added, IEnumerable<Gear> changed, IEnumerable<int> gone);
}
