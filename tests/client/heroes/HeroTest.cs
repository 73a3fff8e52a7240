namespace Tessaroon.Client.Tests;

/// <summary>A booted game whose player has one of each hero, with the ids 1 to 20.</summary>
public abstract class HeroTest : PopUpTest
{
    protected HeroTest()
    {
        new MadeUpPlayer().LogIn();
        Heroes = MadeUpHeroes.Load();
    }

    protected HeroData[] Heroes { get; }

    protected Window_HeroInfoScript ShowInfo(HeroData hero, OpenHeroInfoType context, Action? ok = null)
    {
        WindowManager.Navigator.ShowWindowNow(WindowType.WINDOW_HEROINFO, new Window_HeroInfoScript.Param(hero, context, ok));
        return (Window_HeroInfoScript)WindowManager.GetWindow(WindowType.WINDOW_HEROINFO)!;
    }
}
