namespace Tessaroon.Rules;

/// <summary>A hero or a sleepwalker as a fight goes on.</summary>
public sealed class Fighter
{
    internal Fighter(FighterCard card, bool isHero, int place)
    {
        Card = card;
        IsHero = isHero;
        Place = place;
        Health = Math.Clamp(card.StartHealth ?? card.Health, 0, card.Health);
        StartHealth = Health;
        Stay = card.Stay;
    }

    public FighterCard Card { get; }

    public bool IsHero { get; }

    /// <summary>A hero's position in the team, or a sleepwalker's place in its wave, from 1.</summary>
    public int Place { get; }

    public int StartHealth { get; }

    public int Health { get; internal set; }

    public int Charge { get; internal set; }

    /// <summary>The moves until a sleepwalker strikes.</summary>
    public int Count { get; internal set; }

    public bool HasWanderedOff { get; internal set; }

    public bool IsAwake => Health > 0 && !HasWanderedOff;

    /// <summary>A hero casts once between two moves, or heroes who charge each other could go on for ever.</summary>
    public bool IsReady => IsAwake && Card.Skill is not null && Charge >= Card.Mana && !HasCast;

    internal bool HasCast { get; set; }

    internal int Stay { get; set; }

    internal List<Lasting> Lastings { get; } = [];

    internal Lasting? Find(int impactType)
    {
        foreach (var lasting in Lastings)
        {
            if (lasting.Type == impactType) return lasting;
        }

        return null;
    }

    internal int AmountOf(int impactType) => Find(impactType)?.Amount ?? 0;
}
