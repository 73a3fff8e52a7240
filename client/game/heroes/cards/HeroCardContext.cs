namespace Tessaroon.Client;

/// <summary>What the owner of a card has said about the place where it lies.</summary>
internal readonly record struct HeroCardContext(
    OpenHeroInfoType Type, bool ShowsTeam, int LimitStar, int SpecialAttackSn, HeroUseType UseType);
