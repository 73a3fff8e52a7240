namespace Tessaroon.Server;

/// <summary>What can keep a hero busy.</summary>
[Flags]
public enum HeroDuties
{
    None = 0,
    Team = 1,
    InCharge = 2,
    Errand = 4,
    All = Team | InCharge | Errand,
}
