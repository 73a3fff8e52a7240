namespace Tessaroon.Client;

/// <summary>Switches to a social account or to one of the store.</summary>
[Window(WindowType.Window_SwitchAccount)]
public sealed class Window_SwitchAccountScript() : SwitchAccountWindow("GameButton_Google", SDKConstants.TAG_GOOGLE);
