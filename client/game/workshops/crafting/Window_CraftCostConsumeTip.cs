namespace Tessaroon.Client;

/// <summary>What one more unit of a recipe lacks.</summary>
[Window(WindowType.Window_CraftCostConsumeTip, "Window_BuildCraft/Window_CraftCostConsumeTip", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_CraftCostConsumeTip : LackWindow
{
    /// <summary>Empty, and never called by the game. Patches know its name.</summary>
    [Uncalled]
    public void InitData() { }
}
