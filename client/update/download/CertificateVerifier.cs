using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Tessaroon.Client;

/// <summary>The standard check of a server's certificate: a trusted root, every link in its time, and the right host.</summary>
public abstract class CertificateVerifier
{
    private const string ServerAuthentication = "1.3.6.1.5.5.7.3.1";

    /// <param name="certs">The server's own first.</param>
    public bool IsValid(Uri targetUri, X509Certificate2Collection certs)
    {
        using var chain = new X509Chain { ChainPolicy = { RevocationMode = X509RevocationMode.NoCheck } };
        chain.ChainPolicy.ApplicationPolicy.Add(new Oid(ServerAuthentication));
        chain.ChainPolicy.ExtraStore.AddRange(certs);
        return certs.Count > 0 && certs[0].MatchesHostname(targetUri.IdnHost) && chain.Build(certs[0]);
    }

    /// <summary>It can only be stricter than the system, whose verdict on the host that really answered comes first.</summary>
    public RemoteCertificateValidationCallback For(string address) => (sender, _, chain, errors) =>
    {
        // After a redirection the line leads to another host than the address names.
        var target = new UriBuilder(address);
        if (sender is SslStream { TargetHostName: { Length: > 0 } host }) target.Host = host;
        return errors == SslPolicyErrors.None && chain is not null
            && IsValid(target.Uri, [.. chain.ChainElements.Select(link => link.Certificate)]);
    };
}
