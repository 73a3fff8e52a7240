namespace Tessaroon.Rules;

/// <summary>Where experience takes a troop, an artifact or a hero. The preview and the server both ask this.</summary>
/// <param name="Exp">What is left within the level that is reached.</param>
/// <param name="Need">What that level asks for; 0 at the last one.</param>
/// <param name="Passed">What each level on the way asked for.</param>
/// <param name="IsCapped">No further level can be reached, so more experience would be lost.</param>
public sealed record LevelGain(int Level, int Exp, int Need, IReadOnlyList<int> Passed, bool IsCapped)
{
    public int Levels => Passed.Count;

    /// <param name="exp">The experience within the present level, with what is gained.</param>
    /// <param name="needAt">The experience that it takes to leave a level; 0 for the last.</param>
    public static LevelGain Of(int level, int exp, int cap, Func<int, int> needAt)
    {
        var passed = new List<int>();
        var need = needAt(level);
        while (level < cap && need > 0 && exp >= need)
        {
            passed.Add(need);
            exp -= need;
            level++;
            need = needAt(level);
        }

        // Under a cap that will rise, the bar stays just short of full.
        return new(level, Math.Clamp(exp, 0, Math.Max(need - 1, 0)), need, passed, IsCapped: level >= cap || need == 0);
    }
}
