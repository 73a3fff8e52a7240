namespace Tessaroon.Client;

/// <summary>What one more unit of a recipe lacks.</summary>
[Window(WindowType.Window_CraftCostConsumeTip)]
public sealed class Window_CraftCostConsumeTip : LackWindow
{
    /// <summary>Left for a patch to fill.</summary>
    public void InitData() { }
}
