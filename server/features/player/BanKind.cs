namespace Tessaroon.Server;

/// <summary>What a ban forbids. The numbers are the protocol's <c>banType</c>.</summary>
public enum BanKind
{
    Account = 1,
    Chat = 2,
    Charge = 3,
}
