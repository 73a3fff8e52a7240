namespace Tessaroon.Client;

/// <summary>Trains a hero with the help of others.</summary>
[Placeholder]
public sealed class Window_HeroLevelUpScript : UIWindow
{
    private static readonly HostValues Values = new();

    /// <summary>The chosen helpers, in the order of choosing. The cards add and remove them.</summary>
    public static List<HeroData> ReturnHeroDatas
    {
        get => Values.Get<List<HeroData>?>(null) ?? (ReturnHeroDatas = []);
        private set => Values.Set(value);
    }

    /// <summary>The helpers chosen so far already bring the hero to his cap.</summary>
    public static bool IsMax { get => Values.Get(false); set => Values.Set(value); }

    public record struct Param(HeroData HeroData, OpenHeroInfoType OpenHeroInfoType);
}
