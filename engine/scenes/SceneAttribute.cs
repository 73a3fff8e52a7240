namespace Tessaroon.Engine;

/// <summary>Marks a static method that takes a <see cref="SceneContext"/> and puts something on the screen with made-up data.</summary>
/// <param name="name">Lower case; what stands before a slash is its group in the browser: "city/building".</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SceneAttribute(string name) : Attribute
{
    public string Name => name;
}
