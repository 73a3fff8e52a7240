namespace Tessaroon.Protocol;

/// <summary>Marks the properties of a contract that travel, with the number of their field.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class TagAttribute(int number) : Attribute
{
    public int Number { get; } = number;
}
