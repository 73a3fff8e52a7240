using System.Security.Cryptography;

namespace Tessaroon.Client;

/// <summary>The crypter with DES.</summary>
public sealed class CrypterDES() : Crypter<DES>(DES.Create());
