namespace Tessaroon.Server;

/// <summary>A player in a war, with the team that defends their camp.</summary>
internal sealed class WarMember
{
    public long PlayerId { get; set; }

    /// <summary>They have left the alliance during the battle, and only watch if they come back. Their camp stays.</summary>
    public bool HasLeft { get; set; }

    /// <summary>Changes with the player's teams during the preparation, and is fixed in the battle.</summary>
    public List<WarDefender> Team { get; set; } = [];

    public int Power { get; set; }

    /// <summary>The points for beating the whole team.</summary>
    public int Worth { get; set; }

    /// <summary>How often the player has attacked.</summary>
    public int Attacks { get; set; }

    /// <summary>The player's heroes who have attacked. Each does so once in a war.</summary>
    public List<long> SpentHeroes { get; set; } = [];

    /// <summary>The points of all attacks of the player.</summary>
    public int Earned { get; set; }

    public WarMemberStatus Status { get; set; }

    /// <summary>Who has locked or fights the member; else 0.</summary>
    public long Rival { get; set; }

    /// <summary>When a lock opens or a beaten team gets up.</summary>
    public long Until { get; set; } = long.MaxValue;

    internal bool Stands => Team.Exists(hero => hero.Health > 0);

    /// <summary>The points that are left to earn. While anybody stands there is at least one.</summary>
    internal int PointsLeft
    {
        get
        {
            var health = Team.Sum(hero => (long)hero.Health);
            var full = Team.Sum(hero => (long)hero.FullHealth);
            return full == 0 ? 0 : (int)(((Worth * health) + full - 1) / full);
        }
    }

    /// <summary>Takes the player's team as it is now.</summary>
    public void Muster(Player player) => (Team, Power) = WarDefender.Muster(player);

    public void Become(WarMemberStatus status, long rival = 0, long until = long.MaxValue)
    {
        Status = status;
        Rival = rival;
        Until = until;
    }
}
