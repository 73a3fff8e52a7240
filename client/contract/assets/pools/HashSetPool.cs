namespace Tessaroon.Client;

/// <summary>Keeps emptied sets for use again.</summary>
public sealed class HashSetPool<T> : CollectionPool<HashSet<T>, T>;
