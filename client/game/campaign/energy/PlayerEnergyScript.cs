namespace Tessaroon.Client;

/// <summary>A strip of bread, zest and raid flags for the top of a window. Its owner calls <see cref="UpdateEnergy"/>.</summary>
public sealed class PlayerEnergyScript : Component
{
    public const string Template = "WorldMap/PlayerEnergy";

    [Child(".")] private readonly StockCounter[] counters = null!;
    [Child("Rect_RaidEnergy/Plus")] private readonly GameButton plus = null!;

    /// <param name="owner">The window to which the shop leads back.</param>
    public void Init(UIWindow? owner = null)
    {
        plus.Clicked += () => Window_OutOfPveEnergyScript.Show(new(EnergyType.PvpEnergy, owner?.Id ?? 0, owner?.Data));
        UpdateEnergy();
    }

    public void UpdateEnergy()
    {
        foreach (var counter in counters) counter.Refresh();
    }
}
