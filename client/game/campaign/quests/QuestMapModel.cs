namespace Tessaroon.Client;

/// <summary>What jumps and the server tell the quest map. The game has no such map, so nothing but a patch reads it.</summary>
public sealed partial class QuestMapModel : Singleton<QuestMapModel>, ISessionState
{
    private readonly SortedDictionary<int, DBeginnerQuestInfo> beginnerQuests = [];

    public QuestMapState CurQuestMapState { get; private set; }

    public void SetCurQuestMapState(QuestMapState questMapState) => CurQuestMapState = questMapState;

    public void OnSCBeginnerQuestInit(SCBeginnerQuestInit message)
    {
        beginnerQuests.Clear();
        SetNewbieQuestLevelInfo(message.infos);
    }

    public void OnSCBeginnerQuestUpdate(SCBeginnerQuestUpdate message) => SetNewbieQuestLevelInfo(message.infos);

    public void SetNewbieQuestLevelInfo(List<DBeginnerQuestInfo> infos)
    {
        foreach (var quest in infos) beginnerQuests[quest.sn] = quest;
    }

    public void ClearData() => Clear();

    public void OnSessionEnded() => ClearData();
}
