namespace Tessaroon.Client;

/// <summary>Gives a timeline the player of its clips.</summary>
public static class MyPlayableTrack
{
    public static ClipPlayer CreatePlayable(SceneObject timeline) => timeline.GetOrAdd<ClipPlayer>();
}
