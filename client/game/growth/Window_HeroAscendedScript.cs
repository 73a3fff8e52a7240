namespace Tessaroon.Client;

/// <summary>Lets a hero rise to his next rank.</summary>
[Placeholder]
public sealed class Window_HeroAscendedScript : UIWindow
{
    public record struct Param(HeroData HeroData);
}
