namespace Tessaroon.Client;

/// <summary>The ranges of step numbers that tell the kinds of guides apart. Single steps are in <see cref="GuideSteps"/>.</summary>
public static partial class GuideId
{
    public const int ForceGuideStartId = GuideSteps.First, LastForceEndId = GuideSteps.Last;
    public const int ChapterGuideStartId = 10000000, ChapterGuideEndId = 20000000;
    public const int FunctionOpenGuideStartId = 30000000, FunctionOpenGuideEndId = 40000000;

    /// <summary>The mission that is done when a guide makes an ascent again after a restart.</summary>
    public const int Guide_MissionSn = 21601;

    private static readonly HostValues Values = new();

    [Uncalled] public static int Guide_Hero0 { get => Values.Get(0); set => Values.Set(value); }
    [Uncalled] public static int Guide_Hero1 { get => Values.Get(0); set => Values.Set(value); }

    /// <summary>The hero who sorts first while a guide runs.</summary>
    public static int Guide_Hero2 { get => Values.Get(1101); set => Values.Set(value); }

    public static List<int> Guide_HeroList { get => Values.Get<List<int>?>(null) ?? (Guide_HeroList = []); set => Values.Set(value); }

    /// <summary>False for a new building, which a hand and a shining border point out instead.</summary>
    public static bool IsShowArrow(int id) => id is < FunctionOpenGuideStartId or > FunctionOpenGuideEndId;

    /// <summary>False where the player is left alone.</summary>
    public static bool IsRaycast(int id) => ConfGuideClient.Get(id) is not { type: (int)eGuideType.Freedom };
}
