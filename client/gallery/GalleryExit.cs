namespace Tessaroon.Client;

/// <summary>Leads back to the gallery from a page that is a piece of the real game, and so answers the back key by itself.</summary>
internal sealed class GalleryExit(SceneContext scene, Func<bool> isLeft) : Component
{
    protected override void OnLateFrame()
    {
        if (isLeft()) scene.Open("gallery");
    }
}
