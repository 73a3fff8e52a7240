namespace Tessaroon.Client;

/// <summary>What the quest map shows.</summary>
public enum QuestMapState
{
    None = 0,
    QuestMap = 1,
    QuestLevel = 2,
    QuestMineBattle = 3,
}
