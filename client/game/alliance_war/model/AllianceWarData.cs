namespace Tessaroon.Client;

/// <summary>An alliance's war and its chest. Only the messages alter them, and only those of the player's own alliance.</summary>
public sealed class AllianceWarData(AllianceData allianceData)
{
    public int CurChestScore { get; private set; }

    /// <summary>The chest is full and can be claimed.</summary>
    public bool WarChestComplete { get; private set; }

    /// <summary>The player's own share of <see cref="CurChestScore"/>.</summary>
    public int JoinPoint { get; private set; }

    public AllianceWarInfo AllianceWarInfo { get; } = new(allianceData);

    /// <summary>Of the last war that has ended.</summary>
    public AllianceWarResultData AllianceWarResultData { get; } = new();

    public int MaxChestScore => GameConstants.ALLIANCE_WAR_CHEST_MAX_NUMBER.Value;

    /// <summary>The whole state. The alliance must be known by then, or both sides count as enemies.</summary>
    public void SCLeagueWarInit(SCLeagueWarInit? message)
    {
        Clear();
        if (message is null) return;

        CurChestScore = message.warChestAmount;
        WarChestComplete = message.warChestComplete;
        JoinPoint = message.joinPoint;
        AllianceWarInfo.SCLeagueWarInit(message);
    }

    /// <summary>Only what has changed.</summary>
    public void SCLeagueWarUpdate(SCLeagueWarUpdate? message)
    {
        if (message is null) return;

        if (message.warChestAmountSpecified) CurChestScore = message.warChestAmount;
        if (message.warChestCompleteSpecified) WarChestComplete = message.warChestComplete;
        if (message.joinPointSpecified) JoinPoint = message.joinPoint;
        AllianceWarInfo.SCLeagueWarUpdate(message);
    }

    public void SCAddWarLog(SCAddWarLog? message)
    {
        if (message is not null) AllianceWarInfo.SCAddWarLog(message);
    }

    public void SCUpdateWarGrid(SCUpdateWarGrid? message)
    {
        if (message is not null) AllianceWarInfo.SCUpdateWarGrid(message);
    }

    public void SCDeleteWarGrid(SCDeleteWarGrid? message)
    {
        if (message is not null) AllianceWarInfo.SCDeleteWarGrid(message);
    }

    public void SCLeagueWarReward(SCLeagueWarReward? message)
    {
        if (message is not null) AllianceWarResultData.SCLeagueWarReward(message);
    }

    public void UpdateWarRedPoint() => AllianceWarInfo.UpdateWarRedPoint();

    public void Clear()
    {
        CurChestScore = 0;
        AllianceWarInfo.Clear();
    }

    /// <summary>For who leaves the alliance. A reward that still waits then comes as a letter.</summary>
    public void Forget()
    {
        SCLeagueWarInit(new() { battleUID = "" });
        AllianceWarResultData.Clear();
        MessageQueueManager.Instance.RemoveMessage(MessageQueueType.AllianceWarResults);
    }
}
