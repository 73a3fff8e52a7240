namespace Tessaroon.Client;

/// <summary>Exports the groups of marker points that its owner puts into <see cref="PointExport.pathPointDict"/>.</summary>
public sealed class SoundLandExport : PointExport
{
    /// <summary>A place around which a sound is heard.</summary>
    public record struct SoundPoint(int pointId, Transform transform, float radius, int soundId);
}
