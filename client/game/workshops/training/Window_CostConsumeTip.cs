namespace Tessaroon.Client;

/// <summary>What one more pupil of a class lacks.</summary>
[Window(WindowType.Window_CostConsumeTip, "Window_BuildTrain/Window_CostConsumeTip", Level = 3, Modal = true, TapCloses = true)]
public sealed class Window_CostConsumeTip : LackWindow;
