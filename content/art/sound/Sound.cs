namespace Tessaroon.Art;

/// <summary>One entry of the sound list: how it is recorded, and how much louder or softer than the others it is.</summary>
public sealed record Sound(string Name, Action<Tape> Record, double Level = 0, double LoopSeconds = 0)
{
    // Decibels as the ear hears them; effects stand just above the music.
    private const double EffectLoudness = -17, MusicLoudness = -20;

    public bool IsMusic => Name.StartsWith("music-", StringComparison.Ordinal);

    /// <summary>The finished samples, one array for each channel: music in stereo, effects in mono.</summary>
    public float[][] Master()
    {
        var tape = new Tape(LoopSeconds);
        Record(tape);
        tape.Through(Filter.HighPass(45));
        tape.Finish();
        if (!IsMusic) tape.Fold();
        Loudness.Set(tape, (IsMusic ? MusicLoudness : EffectLoudness) + Level);
        return IsMusic ? [tape.Left, tape.Right] : [tape.Left];
    }

    public byte[] ToOgg() => OggFile.Encode(Master(), LoopSeconds > 0);
}
