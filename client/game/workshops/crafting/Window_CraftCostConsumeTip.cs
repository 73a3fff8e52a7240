namespace Tessaroon.Client;

/// <summary>What one more unit of a recipe lacks.</summary>
[Window(WindowType.Window_CraftCostConsumeTip)]
public sealed class Window_CraftCostConsumeTip : LackWindow
{
    /// <summary>Empty, and never called by the game. Patches know its name.</summary>
    [Uncalled]
    public void InitData() { }
}
