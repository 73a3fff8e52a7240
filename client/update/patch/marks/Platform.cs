using Tessaroon.Client;

namespace hpx;

/// <summary>This class or method of a patch is bound only on the platforms that are named, such as "Android".</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Method, AllowMultiple = true)]
public sealed class Platform(string name) : Attribute
{
    [Uncalled]
    public string Name => name;
}
