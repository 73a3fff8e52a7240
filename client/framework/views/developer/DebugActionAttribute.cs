namespace Tessaroon.Client;

/// <summary>Puts a static method without parameters on the debug panel.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class DebugActionAttribute(string name) : Attribute
{
    public string Name => name;
}
