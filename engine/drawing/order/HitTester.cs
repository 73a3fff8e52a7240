namespace Tessaroon.Engine;

/// <summary>Lets the pointer reach the graphics of the canvas on its object, and adds that canvas if there is none.</summary>
public sealed class HitTester : Component
{
    protected override void OnAwake() => SceneObject.GetOrAdd<Canvas>();
}
