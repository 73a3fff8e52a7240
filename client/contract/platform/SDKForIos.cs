namespace Tessaroon.Client;

/// <summary>A platform on which the SDK does nothing.</summary>
public sealed class SDKForIos : SDKBase;
