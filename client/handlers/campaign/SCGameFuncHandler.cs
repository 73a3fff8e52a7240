namespace Tessaroon.Client;

/// <summary>Hands the beginner quests to the model of the quest map.</summary>
public sealed class SCGameFuncHandler : MessageHandler
{
    [Receives]
    public void OnSCBeginnerQuestInit(SCBeginnerQuestInit message) => QuestMapModel.Instance.OnSCBeginnerQuestInit(message);

    [Receives]
    public void OnSCBeginnerQuestUpdate(SCBeginnerQuestUpdate message) => QuestMapModel.Instance.OnSCBeginnerQuestUpdate(message);
}
