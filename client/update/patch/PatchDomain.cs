namespace Tessaroon.Client;

/// <summary>The classes of a loaded patch, reached by name.</summary>
public sealed class PatchDomain
{
    /// <summary>Calls a static method; one that the patch lacks is passed over.</summary>
    [Placeholder] public object? Invoke(string type, string method, params object?[] arguments) => null;
}
