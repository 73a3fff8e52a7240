namespace Tessaroon.Client;

/// <summary>All about one hero.</summary>
public sealed class Window_HeroInfoScript : UIWindow
{
    public record struct Param(HeroData HeroData, OpenHeroInfoType OpenHeroInfoType, Action? OK = null, Action? OK_All = null);
}
