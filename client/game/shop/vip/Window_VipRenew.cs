namespace Tessaroon.Client;

/// <summary>Lists once, some days after its end, what the membership brought.</summary>
[Window(WindowType.Window_VipRenew)]
public sealed class Window_VipRenew : VipReminder;
