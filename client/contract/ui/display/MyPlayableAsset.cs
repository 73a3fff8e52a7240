namespace Tessaroon.Client;

/// <summary>Gives a timeline its <see cref="MyPlayableBehavior"/>.</summary>
public static class MyPlayableAsset
{
    public static MyPlayableBehavior CreatePlayable(SceneObject timeline) => timeline.Add<MyPlayableBehavior>();
}
