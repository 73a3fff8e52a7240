namespace Tessaroon.Client;

/// <summary>Keeps emptied lists for use again.</summary>
public sealed class ListPool<T> : CollectionPool<List<T>, T>;
