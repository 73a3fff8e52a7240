namespace Tessaroon.Client;

/// <summary>Says once that the membership has ended.</summary>
[Window(WindowType.Window_VipPast, "Window_Shop/Window_VipPast", Level = 2, Modal = true)]
public sealed class Window_VipPast : VipReminder;
