namespace Tessaroon.Rules.HeroDispatch;

/// <summary>A hero as far as an errand cares.</summary>
public readonly record struct Runner(long Id, ConfContractHero Row, int Rank);
