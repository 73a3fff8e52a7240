namespace Tessaroon.Client;

/// <summary>A hero's tree of talents.</summary>
[Placeholder]
public sealed class Window_Talent : UIWindow
{
    public record struct Param(HeroData heroData);
}
