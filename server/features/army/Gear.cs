namespace Tessaroon.Server;

/// <summary>One troop or artifact that a player owns. Troops have no rank.</summary>
public sealed class Gear
{
    public int Id { get; set; }

    /// <summary>The key of its row in <see cref="ConfTroops"/> or <see cref="ConfArtifacts"/>.</summary>
    public int Sn { get; set; }

    public int Level { get; set; } = 1;
    public int Exp { get; set; }
    public int Rank { get; set; }
    public bool Locked { get; set; }
    public bool IsNew { get; set; }

    public DTroop AsTroop() => new() { id = Id, confId = Sn, level = Level, exp = Exp, locked = Locked, isNew = IsNew };

    public DEquipment AsArtifact() => new() { id = Id, confId = Sn, level = Level, exp = Exp, rank = Rank, locked = Locked, isNew = IsNew };
}
