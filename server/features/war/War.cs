namespace Tessaroon.Server;

/// <summary>A war between two alliances, as it is stored. <see cref="WarCourse"/> lets its time pass.</summary>
internal sealed class War
{
    /// <summary>The alliance under whose id it is kept. The next war of that alliance takes its place.</summary>
    public long Host { get; set; }

    public int Number { get; set; }

    /// <summary>One of the last three, or None when it is over.</summary>
    public AllianceWarStage Stage { get; set; }

    public long Ends { get; set; }

    /// <summary>A row of <see cref="ConfAllianceWarSkill"/>.</summary>
    public int Skill { get; set; }

    public int AttacksEach { get; set; }

    public long MoreAttacksAt { get; set; }

    public long NeighboursAttackAt { get; set; }

    public List<WarSide> Sides { get; set; } = [];

    public List<WarHit> Hits { get; set; } = [];

    /// <summary>By this the client knows one war from another.</summary>
    internal string Uid => $"{Host}-{Number}";

    internal bool IsBattle => Stage == AllianceWarStage.BattleBegan;

    internal IEnumerable<WarMember> Members => Sides.SelectMany(side => side.Members);

    public WarSide SideOf(long allianceId) => Sides.Single(side => side.AllianceId == allianceId);

    public WarSide Against(WarSide side) => Sides.Single(other => other != side);

    public int AttacksLeft(WarMember member) => IsBattle && !member.HasLeft ? Math.Max(0, AttacksEach - member.Attacks) : 0;

    public WarOutcome OutcomeFor(long allianceId)
    {
        var own = SideOf(allianceId);
        return own.Points.CompareTo(Against(own).Points) switch { > 0 => WarOutcome.Won, < 0 => WarOutcome.Lost, _ => WarOutcome.Draw };
    }

    /// <summary>When something will happen by itself.</summary>
    public long NextEvent()
    {
        if (Stage == AllianceWarStage.None) return long.MaxValue;
        if (!IsBattle) return Ends;
        var ofMembers = Members.Select(member => member.Until).DefaultIfEmpty(long.MaxValue).Min();
        var half = AttacksEach == WarRules.Attacks ? MoreAttacksAt : long.MaxValue;
        return Math.Min(Math.Min(Ends, half), Math.Min(NeighboursAttackAt, ofMembers));
    }
}
