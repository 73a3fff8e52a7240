namespace Tessaroon.Client;

/// <summary>The balloon that offers a reward for a video.</summary>
public sealed class HomeAdvert
{
    [Placeholder] public HomeAdvert(SceneObject place) { }

    [Placeholder] public void OnOpen() { }

    [Placeholder] public void OnClose() { }
}
