namespace Tessaroon.Client;

/// <summary>How a login proves who the player is.</summary>
public enum LoginType
{
    /// <summary>The developer's way: an account name and a password.</summary>
    Account,

    /// <summary>The tokens of the platform's SDK and of the lobby.</summary>
    SDK,
}
