namespace Tessaroon.Client;

/// <summary>What a ban forbids.</summary>
public enum BanType
{
    ACCOUNT = 1,
    CHAT = 2,
    CHARGE = 3,
    RANK = 4,
}
