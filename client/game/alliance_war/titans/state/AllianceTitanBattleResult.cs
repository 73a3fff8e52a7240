namespace Tessaroon.Client;

/// <summary>How the player's last attack on a titan went.</summary>
public sealed class AllianceTitanBattleResult
{
    public long AllianceId { get; private set; }
    public int TitanId { get; private set; }

    /// <summary>What the titan had left after the attack.</summary>
    public int CurTitanHp { get; private set; }

    public int Damge { get; private set; }

    /// <summary>Who has done the most damage so far, as it was typed.</summary>
    public string TopName { get; private set; } = "";

    /// <summary>Unix milliseconds at which the titan leaves.</summary>
    public long FinishTime { get; private set; }

    public string TitanName => Titan.Name;
    public int MaxTitanHp => Titan.MaxHp;

    internal AllianceTitanInfo Titan => new() { Id = TitanId, CurHp = CurTitanHp };

    public void SetAllianceTitanBattleResult(long allianceId, SCBattleResult result)
    {
        AllianceId = allianceId;
        TitanId = result.bossId;
        CurTitanHp = result.bossHp;
        Damge = result.damge;
        TopName = result.topName;
        FinishTime = result.finishTime;
    }
}
