namespace Tessaroon.Client;

/// <summary>Stands on the root of a view only to run its routines.</summary>
public sealed class DelegateRoutine : Component;
