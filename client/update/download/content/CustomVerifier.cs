namespace Dorvane.Model;

/// <summary>Checks the content server: client settings, file lists and downloads.</summary>
public sealed class CustomVerifier : Tessaroon.Client.CertificateVerifier;
