namespace Tessaroon.Client;

/// <summary>Destroys its object when its time has run out.</summary>
public sealed class AutoDestroy : AutoRun
{
    protected override void OnPlayEnd() => SceneObject.Destroy();
}
