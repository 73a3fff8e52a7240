namespace Tessaroon.Client;

/// <summary>Marks what answers empty, false or 0 only because its feature is not built yet. Who builds it removes the mark.</summary>
/// <remarks>What is empty on purpose, such as a hook for a patch, carries no mark.</remarks>
[AttributeUsage(AttributeTargets.All, Inherited = false)]
public sealed class PlaceholderAttribute : Attribute;
