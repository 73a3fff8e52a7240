namespace Tessaroon.Client;

/// <summary>The player's alliance.</summary>
public sealed class AllianceModel : Singleton<AllianceModel>
{
    public bool HasLeague => false;
    public AllianceInfo? MyAllianceInfo => null;
}
