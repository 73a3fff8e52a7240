namespace Tessaroon.Engine;

/// <summary>The numbers and matrices of one figure at one moment, and the fading from one movement into the next.</summary>
internal sealed class FigurePose(FigureData data)
{
    // Fading out the difference, instead of playing the old move on, stays smooth however often moves interrupt each other.
    private readonly float[] difference = new float[data.RestPose.Length];
    private float mixLeft, mixSeconds;

    public float[] Numbers { get; } = [.. data.RestPose];

    /// <summary>From each bone's space to the figure's.</summary>
    public Matrix3x2[] Places { get; } = new Matrix3x2[data.Bones.Length];

    public bool IsMixing => mixLeft > 0;

    public void Advance(float seconds) => mixLeft -= Math.Min(seconds, mixLeft);

    /// <summary>Fades from the present numbers to whatever the tracks give from now on.</summary>
    public void MixInto(List<FigureTrack> tracks, float seconds)
    {
        Numbers.CopyTo(difference, 0);
        Sample(tracks);
        for (var i = 0; i < Numbers.Length; i++) difference[i] -= Numbers[i];
        foreach (var bone in data.Bones) difference[bone.Start + 2] = MathF.IEEERemainder(difference[bone.Start + 2], 360);
        foreach (var slot in data.Slots) difference[slot.Shown] = 0;
        mixLeft = mixSeconds = seconds;
    }

    public void Update(List<FigureTrack> tracks)
    {
        Sample(tracks);
        if (IsMixing)
        {
            var share = Ease.Smooth.At(mixLeft / mixSeconds);
            for (var i = 0; i < Numbers.Length; i++) Numbers[i] += difference[i] * share;
        }

        for (var i = 0; i < Places.Length; i++) Places[i] = data.Bones[i].Place(Numbers, Places);
    }

    private void Sample(List<FigureTrack> tracks)
    {
        data.RestPose.CopyTo(Numbers, 0);
        foreach (var track in tracks) track.Move?.Apply(track.Position, Numbers);
    }
}
