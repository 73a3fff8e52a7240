namespace Tessaroon.Client;

/// <summary>Marks a member that nothing in the game calls. Patches may, and tests and scenes do.</summary>
[AttributeUsage(AttributeTargets.Method | AttributeTargets.Property)]
public sealed class UncalledAttribute : Attribute;
