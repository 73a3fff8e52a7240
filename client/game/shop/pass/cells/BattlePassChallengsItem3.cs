namespace Tessaroon.Client;

/// <summary>Quests that last the whole season.</summary>
public sealed class BattlePassChallengsItem3 : BattlePassQuestRow;
