namespace Tessaroon.Client;

/// <summary>Switches to a social account or to one of the players' club, which this platform does not have.</summary>
[Window(WindowType.Window_SwitchAccount1, "Window_SwitchAccount/Window_SwitchAccount1", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_SwitchAccount1Script() : SwitchAccountWindow("GameButton_Gamecenter", SDKConstants.TAG_GAMECENTER);
