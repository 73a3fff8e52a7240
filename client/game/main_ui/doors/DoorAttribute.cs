namespace Tessaroon.Client;

/// <summary>The base of the marks that give a feature a button on the main interface.</summary>
/// <remarks>Members are named with <c>nameof</c>. They are static members of the marked class and may be private.</remarks>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public abstract class DoorAttribute : Attribute
{
    /// <summary>The <see cref="RedDotType"/> that the button shows.</summary>
    public int Badge { get; set; }

    /// <summary>A property or method that gives a bool: the button shows while it is true. It is asked in every frame.</summary>
    public string? Gate { get; set; }

    /// <summary>A method without parameters that a tap calls. Without one, a tap opens the window or screen of the marked class.</summary>
    public string? Opener { get; set; }
}
