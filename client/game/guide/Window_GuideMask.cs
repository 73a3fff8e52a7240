namespace Tessaroon.Client;

/// <summary>Darkens all but what a tutorial step points at.</summary>
public sealed class Window_GuideMask : UIView;
