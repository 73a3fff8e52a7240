namespace Tessaroon.Client;

/// <summary>What jumps and the server tell the quest map. The game has no such map, so nothing but a patch reads it.</summary>
public sealed class QuestMapModel : Singleton<QuestMapModel>, ISessionState
{
    private readonly SortedDictionary<int, DBeginnerQuestInfo> beginnerQuests = [];

    public int questRedDot { get; set; }

    public QuestMapState CurQuestMapState { get; private set; }

    /// <summary>Whether the map is to open on the mine.</summary>
    public bool OpensOnMine { get; private set; }

    /// <summary>The first beginner quest that is not passed, or 0.</summary>
    public int NewbieQuestId => beginnerQuests.Values.FirstOrDefault(quest => !quest.pass)?.sn ?? 0;

    public void SetCurQuestMapState(QuestMapState questMapState) => CurQuestMapState = questMapState;

    public void SetVureRevQuestPoint() => OpensOnMine = true;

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
