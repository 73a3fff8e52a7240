namespace Tessaroon.Client;

/// <summary>An alliance's war.</summary>
[Placeholder]
public sealed class AllianceWarData
{
    public bool IsBattleOn => false;
    public bool HasEnemy => false;
    public int CurEnergy => 0;
    public int MaxEnergy => 0;

    public void SCLeagueWarInit(SCLeagueWarInit message) { }

    public void SCLeagueWarUpdate(SCLeagueWarUpdate message) { }

    public void SCAddWarLog(SCAddWarLog message) { }

    public void SCUpdateWarGrid(SCUpdateWarGrid message) { }

    public void SCDeleteWarGrid(SCDeleteWarGrid message) { }

    public void SCLeagueWarReward(SCLeagueWarReward message) { }

    public void UpdateWarRedPoint() { }
}
