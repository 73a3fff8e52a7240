namespace Tessaroon.Client;

/// <summary>Tells a window group which member was asked for, and with what.</summary>
public sealed record WindowGroupData(int SelectedId, object? Data);
