namespace Tessaroon.Client;

/// <summary>The general confirmation window.</summary>
public static class Window_TwiceNotarizeScript
{
    public record struct Param(string TitleID, string InfoID, string OKID, OpenTwiceNotarizeType OpenType);
}
