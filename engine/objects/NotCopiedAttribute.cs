namespace Tessaroon.Engine;

/// <summary>Marks a public member of a component that is derived or belongs to the running game, so that copies leave it alone.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotCopiedAttribute : Attribute;
