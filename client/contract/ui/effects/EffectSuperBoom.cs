/*
 * Looks up its trails once, on waking, by a path made of its own name, the copy suffix and the
 * side; one that is not found stays null.
 */
namespace Tessaroon.Client;

/// <summary>Knows the four trails of a cross-shaped blast.</summary>
public sealed class EffectSuperBoom : Component
{
    public SceneObject? LeftObj, RightObj, UpObj, DownObj;

    protected override void OnAwake()
    {
        LeftObj = Trail("left");
        RightObj = Trail("right");
        UpObj = Trail("up");
        DownObj = Trail("down");
    }

    private SceneObject? Trail(string side) => SceneObject.Find($"{Name}{SceneObject.CopySuffix}/pivot/trail_{side}");
}
