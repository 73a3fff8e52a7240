namespace Tessaroon.Client;

/// <summary>What one more pupil of a class lacks.</summary>
[Window(WindowType.Window_CostConsumeTip)]
public sealed class Window_CostConsumeTip : LackWindow;
