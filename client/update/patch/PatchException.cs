namespace Tessaroon.Client;

/// <summary>Why a patch is refused.</summary>
public sealed class PatchException(string reason) : Exception(reason);
