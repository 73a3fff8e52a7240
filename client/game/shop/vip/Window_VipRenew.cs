namespace Tessaroon.Client;

/// <summary>Lists once, some days after its end, what the membership brought.</summary>
[Window(WindowType.Window_VipRenew, "Window_Shop/Window_VipRenew", Level = 2, Modal = true)]
public sealed class Window_VipRenew : VipReminder;
