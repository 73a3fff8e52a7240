namespace Tessaroon.Client;

/// <summary>The counter that a burst of goods flies to.</summary>
public enum eHarvestTarget
{
    MainGem = 0,
    MainFood = 1,
    MainIron = 2,
    MainPeople = 3,
    WatchtowerFood = 4,
    WatchtowerIron = 5,
    MainTicket = 6,
    MainTalentItem = 7,
    TarotFood = 8,
    TarotIron = 9,
    MineToken = 10,
    Gasonline = 11,
    ExpItem = 12,
}
