namespace Tessaroon.Client;

/// <summary>Says once that the membership has ended.</summary>
[Window(WindowType.Window_VipPast)]
public sealed class Window_VipPast : VipReminder;
