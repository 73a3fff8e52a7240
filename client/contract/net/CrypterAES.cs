using System.Security.Cryptography;

namespace Tessaroon.Client;

/// <summary>The crypter with AES.</summary>
public sealed class CrypterAES() : Crypter<Aes>(Aes.Create());
