namespace Tessaroon.Client;

/// <summary>A list that tells of its changes.</summary>
public sealed partial class ListCollection<T> : List<T>;
