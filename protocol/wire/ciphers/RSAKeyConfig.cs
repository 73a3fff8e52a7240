using System.Security.Cryptography;

namespace Tessaroon.Protocol;

/// <summary>The key pair with which a client receives its connection key.</summary>
public sealed class RSAKeyConfig(RSA keyPair)
{
    public RSA KeyPair { get; } = keyPair;

    public byte[] PublicKeyBytes => KeyPair.ExportSubjectPublicKeyInfo();

    public byte[] PriviteKeyBytes => KeyPair.ExportPkcs8PrivateKey();
}
