namespace Tessaroon.Client;

/// <summary>The player's alliance.</summary>
public sealed class AllianceModel : Singleton<AllianceModel>
{
    [Placeholder] public bool HasLeague => false;
    [Placeholder] public AllianceInfo? MyAllianceInfo => null;
}
