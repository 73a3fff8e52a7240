namespace Tessaroon.Client;

/// <summary>An alliance's titan hunt.</summary>
[Placeholder]
public sealed class AllianceTitanData
{
    public void SetAllianceTitanData(long allianceId, DLeagueBoss? leagueBoss) { }

    public void SetAllianceTitanResult(SCLeagueBossResultMsg leagueBossResultMsg) { }

    public void ClearAllianceTitanResult() { }
}
