namespace Tessaroon.Client;

/// <summary>How players get into an alliance.</summary>
public enum AllianceType
{
    None = 0,
    Open = 1,
    InviteOnly = 2,
}
