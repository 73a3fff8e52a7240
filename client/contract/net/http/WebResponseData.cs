namespace Tessaroon.Client;

/// <summary>The whole answer to a web request. A streamed one has no bytes.</summary>
public sealed record WebResponseData(byte[] Bytes, string ResponseUri);
