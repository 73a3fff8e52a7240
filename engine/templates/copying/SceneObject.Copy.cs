namespace Tessaroon.Engine;

public sealed partial class SceneObject
{
    public const string CopySuffix = "(Clone)";

    /// <summary>
    /// Copies this object and all below it, with the public members of their components; references within the tree point into the copy.
    /// Nothing wakes before the copy is whole and stands under its parent, or with null at the top of the stage.
    /// </summary>
    public SceneObject Copy(Transform? parent = null)
    {
        var copy = CopyOffStage();
        copy.Transform.SetParent(parent);
        return copy;
    }

    /// <summary>A copy that sleeps until <see cref="Transform.SetParent"/>, so that it can be named or filled before it wakes.</summary>
    public SceneObject CopyOffStage()
    {
        ObjectDisposedException.ThrowIf(IsDestroyed, this);
        var copy = TreeCopy.Of(this);
        copy.Name += CopySuffix;
        return copy;
    }
}
