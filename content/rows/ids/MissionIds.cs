namespace Tessaroon.Rows;

/// <summary>Keys and groups of <see cref="ConfTask"/>, keys of <see cref="ConfChapterTask"/>, and the drops that pay them.</summary>
public static class MissionIds
{
    public const int FirstStepsGroup = 1;
    public const int DailyGroup = 2;
    public const int SignpostGroup = 3;
    public const int MainGroup = 5;

    public const int AllDailies = 1010;
    public const int FirstMain = 3001;
    public const int ForgeASip = 21601;
    public const int BuildFour = 21602;

    public const int SignInDays = 7;

    /// <summary>The row that pays nothing and leads to the boss of a chapter.</summary>
    public static int Signpost(int chapter) => 2000 + chapter;

    public static int ChapterTask(int chapter, int order) => (chapter * 100) + order;

    public static int Drop(int mission) => 500_000 + mission;

    public static int ChapterTaskDrop(int task) => 600_000 + task;

    public static int ChapterDrop(int chapter) => 610_000 + chapter;

    /// <param name="day">From 1 to <see cref="SignInDays"/>.</param>
    public static int SignInDrop(int day, bool isFirstWeek) => (isFirstWeek ? 640_000 : 640_010) + day;
}
