namespace Tessaroon.Rows;

/// <summary>Keys of <see cref="ConfGuideClient"/> that other code asks for, and the values of its column <c>type</c>.</summary>
public static class GuideSteps
{
    public const int First = 100001;
    public const int Greeting = 100100;
    public const int SkipQuestion = 100110;
    public const int Last = 999999;
    public const int Question = 10000001;
    public const int LaterFights = 10000101;
    public const int NewHero = 10000201;
    public const int Watchtower = 30000001;

    internal const int Freedom = 0;
    internal const int Dialog = 1;
    internal const int GoHome = 2;
    internal const int GoToPlot = 3;
    internal const int Tap = 4;
    internal const int Cover = 5;
    internal const int Words = 6;
    internal const int GoToBuilding = 7;
    internal const int GoToChapter = 8;
    internal const int ChooseName = 9;
    internal const int Swap = 10;
    internal const int EndFight = 11;
    internal const int LookAt = 12;
    internal const int BeginFight = 13;
}
