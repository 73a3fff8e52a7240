namespace Tessaroon.Client;

/// <summary>What a gift on the main screen comes from.</summary>
public enum GiftType
{
    BattlePassGift = 1501,
}
