namespace hpx;

/// <summary>This static method takes the place of the game's method of the same name. It takes the object first.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ReplaceFunction : Attribute
{
    public ReplaceFunction() { }

    public ReplaceFunction(Type type) { }

    /// <param name="slotOrClass">A slot when it begins with "__Hotfix_", else the full name of a class.</param>
    public ReplaceFunction(string slotOrClass) { }

    public ReplaceFunction(Type type, string slot) { }

    public ReplaceFunction(string fullName, string slot) { }
}
