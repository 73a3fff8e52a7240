namespace Tessaroon.Client;

/// <summary>Where the quest map opens.</summary>
public readonly record struct QuestMapParam(QuestMapState QuestMapState, int QuestId, int LevelId, bool IsEffect, int pageId);
