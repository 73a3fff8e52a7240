namespace Tessaroon.Client;

/// <summary>The state of the quest map.</summary>
public sealed class QuestMapModel : Singleton<QuestMapModel>
{
    [Placeholder] public void SetCurQuestMapState(QuestMapState state) { }

    [Placeholder] public void SetVureRevQuestPoint() { }
}
