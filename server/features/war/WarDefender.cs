namespace Tessaroon.Server;

/// <summary>A hero who defends a camp. What the player does with the hero later changes nothing here.</summary>
/// <param name="Record">A <see cref="DMatchHero"/>, as bytes.</param>
internal sealed record WarDefender(int Position, byte[] Record, int FullHealth)
{
    public int Health { get; set; } = FullHealth;

    /// <summary>The heroes of the player's war team or, if that is empty, of the team that defends against raids.</summary>
    public static (List<WarDefender> Heroes, int Power) Muster(Player player)
    {
        var team = player.Team(Teams.WarDefence) is { Places.Count: > 0 } saved ? saved : player.DefenceTeam();
        return (player.LineUp(team).ConvertAll(Of), player.PowerOf(team));
    }

    /// <summary>As others see and fight the hero, with the health that is left.</summary>
    public DMatchHero Describe()
    {
        var record = MessageCodec.Read<DMatchHero>(Record);
        record.hp = Health;
        return record;
    }

    private static WarDefender Of(DMatchHero hero) =>
        new(hero.position, MessageCodec.Write(hero), FighterCards.OfDefender(GameRows.Shipped, hero)?.Health ?? 0);
}
