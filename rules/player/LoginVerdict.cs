namespace Tessaroon.Rules;

/// <summary>
/// The <c>resultCode</c> of logins, reconnects and kicks. After each refusal the client knows a dialog and a way on. This server sends
/// those up to <see cref="LoggedInElsewhere"/>, and its console the others.
/// </summary>
public enum LoginVerdict
{
    Accepted = 1,
    OutOfTurn = -1,
    NotBelieved = -2,
    NotAdmitted = -3,

    /// <summary>The player cannot be loaded.</summary>
    Broken = -4,
    LoggedInElsewhere = -11,
    Idle = -12,
    AccountChanged = -13,

    /// <summary>Another account has to be chosen, as after <see cref="SignedOut"/>.</summary>
    NotAvailable = -14,
    SignedOut = -15,
    Closed = -16,
}
