namespace Assets.Script.Framework.Core.Downloader;

/// <summary>Checks the lobby and the server of the game notice.</summary>
public sealed class CustomVerifier : Tessaroon.Client.CertificateVerifier;
