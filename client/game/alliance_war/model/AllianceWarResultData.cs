namespace Tessaroon.Client;

/// <summary>How the last war ended, and what the player got for it.</summary>
public sealed class AllianceWarResultData
{
    /// <summary>1 for a victory, 2 for a defeat, else a draw.</summary>
    public int WinStatus { get; private set; }

    /// <summary>Null before the first result.</summary>
    public List<DBonus>? DropInfo { get; private set; }

    /// <summary>The two sides, from left to right.</summary>
    public List<AllianceWarResultInfo> AllianceWarResultInfos { get; } = [];

    public void SCLeagueWarReward(SCLeagueWarReward? message)
    {
        Clear();
        if (message is null) return;

        WinStatus = message.winStatus;
        DropInfo = message.dropInfo;
        foreach (var record in message.infos)
        {
            var side = new AllianceWarResultInfo();
            side.SetAllianceWarResultInfo(record);
            AllianceWarResultInfos.Add(side);
        }
    }

    public void Clear()
    {
        WinStatus = 0;
        DropInfo = null;
        AllianceWarResultInfos.Clear();
    }
}
