namespace Tessaroon.Engine;

/// <summary>A place in a figure's drawing order that shows one of its pictures, or none, on a bone.</summary>
internal sealed record FigureSlot(string Name, int Bone, int Start)
{
    public List<FigurePicture> Pictures { get; } = [];

    /// <summary>Where a pose has its alpha.</summary>
    public int Alpha => Start;

    /// <summary>Where a pose has the number of the picture that it shows, or -1.</summary>
    public int Shown => Start + 1;

    public FigurePicture? PictureIn(float[] pose) => pose[Shown] < 0 ? null : Pictures[(int)pose[Shown]];
}
