namespace Tessaroon.Client;

/// <summary>The flash of an artifact that is drawn, under the name by which templates know it.</summary>
public sealed class SummonAirtfactColorControl : SummonTroopColorControl;
