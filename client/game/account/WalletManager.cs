namespace Tessaroon.Client;

/// <summary>Opens the wallet's page and keeps its token fresh.</summary>
public sealed class WalletManager : Component
{
    [Placeholder] public void StartRefreshToken() { }
}
