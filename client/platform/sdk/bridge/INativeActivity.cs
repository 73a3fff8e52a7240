namespace Tessaroon.Client;

/// <summary>The native side of the SDK. What takes time it answers later, through <see cref="SDKManager.Deliver"/>.</summary>
public interface INativeActivity
{
    /// <param name="arguments">Texts, 32-bit integers, doubles and flags.</param>
    /// <exception cref="MissingMethodException">No method has this name and such arguments.</exception>
    string? Call(string method, object?[] arguments);
}
