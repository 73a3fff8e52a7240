namespace Tessaroon.Client;

/// <summary>A level on its seal and the experience within it. With a second seal it also previews where more experience leads.</summary>
public sealed class LevelBar : Component
{
    /// <summary>The arrow and the second seal, and what runs bar and seal through the levels.</summary>
    public SceneObject? Ahead;

    public SliderProgressScript? Run;

    [Child("Now/Text")] private readonly Text levelText = null!;
    [Child("Bar")] private readonly Slider bar = null!;
    [Child("Bar/Text")] private readonly Text experience = null!;

    private int level, exp, need;

    /// <param name="needed">What the level asks for; 0 if no higher one can be reached.</param>
    public void Show(int shownLevel, int shownExp, int needed)
    {
        level = shownLevel;
        exp = shownExp;
        need = needed;
        Run?.Init();
        Ahead?.Active = false;
        levelText.Value = $"{level}";
        bar.Value = need > 0 ? (float)exp / need : 1;
        experience.Value = need > 0 ? $"{exp}/{need}" : GameText.Of("UI_Window_HeroLevelUp_13");
    }

    /// <summary>Runs from wherever the bar is to the gain, which is counted from what <see cref="Show"/> was given.</summary>
    public void Preview(LevelGain gain)
    {
        Ahead?.Active = gain.Levels > 0;
        Run?.PlayNewAnim(gain.Levels, exp, need, gain.Exp, gain.Need, level, [.. gain.Passed], gain.IsCapped);
    }
}
