namespace Tessaroon.Client;

/// <summary>The result of an ordinary hero's training.</summary>
[Window(WindowType.Window_HeroLevelUpResult, "Window_Hero/Window_HeroLevelUpResult", Modal = true, TapCloses = true)]
public sealed class Window_HeroLevelUpResult : TrainingResultWindow
{
    protected override HeroData Before => ((Param)Data!).OldHeroData;
    protected override HeroData After => ((Param)Data!).NewHeroData;

    public record struct Param(HeroData OldHeroData, HeroData NewHeroData);
}
