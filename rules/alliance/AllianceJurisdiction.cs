namespace Tessaroon.Rules;

/// <summary>What a rank may do. The names are the keys of <see cref="ConfAllianceJurisdiction"/>.</summary>
public enum AllianceJurisdiction
{
    Leave = 1,
    AllianceChat = 2,
    Invite = 4,
    Kick = 8,
    Recell = 16,
    AllianceSetting = 32,
    ChangeRank = 128,
    AllianceActive = 256,
    Transfer = 512,
}
