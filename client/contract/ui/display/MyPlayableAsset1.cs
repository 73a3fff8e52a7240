namespace Tessaroon.Client;

/// <summary>Gives a timeline its <see cref="MyPlayableBehavior1"/>.</summary>
public static class MyPlayableAsset1
{
    public static MyPlayableBehavior1 CreatePlayable(SceneObject timeline) => timeline.Add<MyPlayableBehavior1>();
}
