namespace Tessaroon.Server;

/// <summary>Result codes of logins and kicks. After each the client knows a dialog and a way on, and it keeps its settings.</summary>
internal static class Verdict
{
    public const int Accepted = 1;
    public const int OutOfTurn = -1;
    public const int NotBelieved = -2;
    public const int Broken = -4;
    public const int LoggedInElsewhere = -11;
}
