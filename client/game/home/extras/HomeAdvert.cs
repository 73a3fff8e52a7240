namespace Tessaroon.Client;

/// <summary>The balloon that offers a reward for a video.</summary>
public sealed class HomeAdvert
{
    public HomeAdvert(SceneObject place) { }

    public void OnOpen() { }

    public void OnClose() { }
}
