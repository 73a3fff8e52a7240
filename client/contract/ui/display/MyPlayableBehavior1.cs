namespace Tessaroon.Client;

/// <summary>The same announcement for a second clip on one object.</summary>
public sealed class MyPlayableBehavior1 : MyPlayableBehavior;
