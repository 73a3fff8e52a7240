namespace Tessaroon.Client;

/// <summary>Ties a class to a value of an enumeration. Derive one attribute for each enumeration.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public class ClassTargetEnumValueAttribute : Attribute
{
    public Enum? TargetEnumValue { get; private set; }

    public void setEnum(Enum value) => TargetEnumValue = value;
}
