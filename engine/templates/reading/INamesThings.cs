namespace Tessaroon.Engine;

/// <summary>A component or record that looks names up only when it plays, which is too late to tell the line of a wrong one.</summary>
internal interface INamesThings
{
    /// <summary>Called while its template is read, and throws for a name that leads nowhere.</summary>
    void CheckNames(SceneObject owner);
}
