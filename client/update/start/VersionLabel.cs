namespace Tessaroon.Client;

/// <summary>Writes the client's version into its text.</summary>
public sealed class VersionLabel : Component
{
    protected override void OnEnable() => Get<Text>()?.Value = GameText.Of("start_version", GlobalConstants.ClientVersion);
}
