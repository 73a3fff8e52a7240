namespace Tessaroon.Client;

/// <summary>The state of the quest map.</summary>
public sealed class QuestMapModel : Singleton<QuestMapModel>
{
    public void SetCurQuestMapState(QuestMapState state) { }

    public void SetVureRevQuestPoint() { }
}
