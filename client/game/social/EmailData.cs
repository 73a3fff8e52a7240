namespace Tessaroon.Client;

/// <summary>One mail.</summary>
public sealed class EmailData;
