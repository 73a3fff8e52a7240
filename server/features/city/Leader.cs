namespace Tessaroon.Server;

/// <summary>The hero in charge of a building. What he adds depends only on his row, so the building needs no roster to know it.</summary>
internal sealed record Leader(long HeroId, int RowSn)
{
    internal ConfHeroFunction? Function => GameRows.Shipped.Get<ConfContractHero>(RowSn) is { } hero
        ? Production.InCharge(hero, GameRows.Shipped.Of<ConfHeroFunction>())
        : null;
}
