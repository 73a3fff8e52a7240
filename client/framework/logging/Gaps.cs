namespace Tessaroon.Client;

/// <summary>Reports what code asks for and the content lacks. The game goes on, but a scene or a test fails.</summary>
public sealed class Gaps : Singleton<Gaps>
{
    private readonly HashSet<string> reported = [];

    /// <summary>Once for each gap: a list would say it for each of its cells, and a label in every frame.</summary>
    public static void Report(string gap)
    {
        if (Instance.reported.Add(gap)) Log.Error(gap);
    }
}
