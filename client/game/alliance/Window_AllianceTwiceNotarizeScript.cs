namespace Tessaroon.Client;

/// <summary>The confirmation window of the alliance.</summary>
public static class Window_AllianceTwiceNotarizeScript
{
    public record struct Param(string TitleID, string InfoID, Action? OK, string OKID, int OpenType);
}
