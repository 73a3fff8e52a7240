namespace hpx;

/// <summary>The class of the game whose slots this class of a patch fills, unless a method names another.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ReplaceType : Attribute
{
    public ReplaceType(Type type) { }

    public ReplaceType(string fullName) { }
}
