namespace Tessaroon.Client;

/// <summary>Says farewell to spare heroes.</summary>
[Placeholder]
public sealed class Window_HeroBreakUp : UIWindow
{
    private static readonly HostValues Values = new();

    /// <summary>The ids of the chosen heroes. The cards add and remove them.</summary>
    public static List<long> SelectHeroDatas
    {
        get => Values.Get<List<long>?>(null) ?? (SelectHeroDatas = []);
        private set => Values.Set(value);
    }
}
