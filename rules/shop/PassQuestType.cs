namespace Tessaroon.Rules;

/// <summary>The <c>type</c> of a quest of the season pass.</summary>
public enum PassQuestType
{
    Main = 0,
    Daily = 1,
}
