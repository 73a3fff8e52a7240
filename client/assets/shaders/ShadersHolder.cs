namespace Tessaroon.Client;

/// <summary>On the template "FirstLoad/ShadersHolder": the shaders that content adds to the built-in ones.</summary>
public sealed class ShadersHolder : Component
{
    public Shader[] List { get; set; } = [];
}
