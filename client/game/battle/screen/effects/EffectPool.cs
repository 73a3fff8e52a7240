namespace Tessaroon.Client;

/// <summary>Hands out its children in turn, busy or not, so that a fight makes no objects while it plays.</summary>
public sealed class EffectPool : Component
{
    private int next;

    /// <summary>The next child, started anew at a point of the world.</summary>
    public Transform Take(Vector2 point)
    {
        var child = Transform.Children[next];
        next = (next + 1) % Transform.ChildCount;
        Tweens.Kill(child);
        child.SceneObject.Active = false;
        child.WorldPosition = point;
        child.SceneObject.Active = true;
        return child;
    }
}
