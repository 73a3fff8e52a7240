namespace Tessaroon.Client;

/// <summary>Switches to a social account or to one of the store.</summary>
[Window(WindowType.Window_SwitchAccount, "Window_SwitchAccount/Window_SwitchAccount", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_SwitchAccountScript() : SwitchAccountWindow("GameButton_Google", SDKConstants.TAG_GOOGLE);
