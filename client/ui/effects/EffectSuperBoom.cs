namespace Tessaroon.Client;

/// <summary>Knows the four trails of a cross-shaped blast.</summary>
public sealed class EffectSuperBoom : Component
{
    public SceneObject? LeftObj, RightObj, UpObj, DownObj;

    protected override void OnAwake() => (LeftObj, RightObj, UpObj, DownObj) = (Trail("left"), Trail("right"), Trail("up"), Trail("down"));

    private SceneObject? Trail(string side) => SceneObject.Find($"{Name}{SceneObject.CopySuffix}/pivot/trail_{side}");
}
