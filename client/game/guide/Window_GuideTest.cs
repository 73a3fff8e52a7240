namespace Tessaroon.Client;

/// <summary>The panel with which a tester steers the tutorial.</summary>
public sealed class Window_GuideTest : Component;
