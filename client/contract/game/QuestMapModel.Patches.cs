namespace Tessaroon.Client;

public sealed partial class QuestMapModel
{
    /// <summary>Whether the map is to open on the mine.</summary>
    public bool OpensOnMine { get; private set; }
    public int questRedDot { get; set; }

    /// <summary>The first beginner quest that is not passed, or 0.</summary>
    public int NewbieQuestId => beginnerQuests.Values.FirstOrDefault(quest => !quest.pass)?.sn ?? 0;

    public void SetVureRevQuestPoint() => OpensOnMine = true;
}
