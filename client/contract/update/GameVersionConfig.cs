namespace Tessaroon.Client;

/// <summary>The versions of a build, as texts.</summary>
public sealed record GameVersionConfig(string ClientVersion = "1.0.9.1", string AssetVersion = "1.0");
