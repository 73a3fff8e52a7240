namespace Tessaroon.Config;

/// <summary>Keys of <see cref="ConfGuideClient"/> that other code asks for, and the values of its column <c>type</c>.</summary>
public static class GuideSteps
{
    public const int First = 100001;
    public const int Greeting = 100100;
    public const int SkipQuestion = 100110;
    public const int HeroInCharge = 100604;
    public const int PayForTraining = 270008;
    public const int PayForPotion = 400008;
    public const int FreePotion = 400010;
    public const int FirstMission = 500001;
    public const int Last = 999999;
    public const int Question = 10000001;
    public const int LaterFights = 10000101;
    public const int NewHero = 10000201;
    public const int Watchtower = 30000001;

    // Steps that the game heeds, though its own guides do without them.
    public const int SummonHero = 100410;
    public const int BusRepaired = 100411;
    public const int TakeTrainedHero = 270009;
    public const int TakePotion = 400009;

    public const int Freedom = 0;
    public const int Dialog = 1;
    public const int GoHome = 2;
    public const int GoToPlot = 3;
    public const int Tap = 4;
    public const int Cover = 5;
    public const int Words = 6;
    public const int GoToBuilding = 7;
    public const int GoToChapter = 8;
    public const int ChooseName = 9;
    public const int Swap = 10;
    public const int EndFight = 11;
    public const int LookAt = 12;
    public const int BeginFight = 13;
}
