namespace Tessaroon.Client;

/// <summary>The result of a token hero's training. His figure goes by whether he is an original.</summary>
[Window(WindowType.Window_HeroLevelUpResultNFT, "Window_Hero/Window_HeroLevelUpResultNFT", Modal = true, TapCloses = true)]
public sealed class Window_HeroLevelUpResultNFT : TrainingResultWindow
{
    protected override HeroData Before => ((Param)Data!).OldHeroData;
    protected override HeroData After => ((Param)Data!).NewHeroData;

    protected override void Draw()
    {
        base.Draw();
        stage.Image_Body.SetData(After, isFreeze: false, stage.Cheer);
    }

    public record struct Param(HeroData OldHeroData, HeroData NewHeroData);
}
