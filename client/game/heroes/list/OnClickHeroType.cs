namespace Tessaroon.Client;

/// <summary>What a tap on a card of the hero list opens.</summary>
public enum OnClickHeroType
{
    ShowInfo = 0,
    ShowLevelUp = 1,
    ShowTalent = 2,
}
