namespace Tessaroon.Art;

/// <summary>
/// Stereo tape that sounds are laid on. It grows as needed; a loop tape is a ring instead, so that
/// whatever rings past its end is heard at its start and the loop has no seam.
/// </summary>
public sealed class Tape
{
    public const int Rate = 44100;

    private int strokes;

    public float[] Left { get; private set; }
    public float[] Right { get; private set; }
    public bool IsLoop { get; }
    public int Length => Left.Length;

    public Tape(double loopSeconds = 0)
    {
        IsLoop = loopSeconds > 0;
        Left = new float[(int)Math.Round(loopSeconds * Rate)];
        Right = new float[Left.Length];
    }

    /// <summary>An empty tape; for a loop, another loop of the same length.</summary>
    public Tape Blank() => new(IsLoop ? (double)Length / Rate : 0);

    /// <summary>Plays notes ("F4 A4 C5") one after another; with a tiny gap they are a strummed chord.</summary>
    public Tape Play(Instrument instrument, string notes, double at = 0, double every = 0.08, double force = 0.7,
        double length = 0.4, double gain = 1)
    {
        foreach (var name in notes.Split(' '))
        {
            Lay(instrument(new(Pitch.Of(name), length, force, ++strokes)), at, gain);
            at += every;
        }
        return this;
    }

    /// <summary>Sings notes in one breath, each gliding into the next.</summary>
    public Tape Sing(Voice voice, string notes, double at = 0, double every = 0.12, double force = 0.7, double gain = 1)
    {
        var seed = ++strokes;
        return Lay(voice.Sing(
            [.. notes.Split(' ').Select((name, i) => new Placed(i * every, new(Pitch.Of(name), every * 0.95, force, seed)))]), at, gain);
    }

    /// <summary>Holds a chord, one voice to each note.</summary>
    public Tape Hold(Voice voice, string notes, double at = 0, double length = 0.5, double force = 0.6, double gain = 1) =>
        Play(voice.Solo, notes, at, 0, force, length, gain);

    /// <summary>Lays samples on the tape; pan runs from -1 (left) to 1 (right) at equal power.</summary>
    public Tape Lay(float[] sound, double at = 0, double gain = 1, double pan = 0)
    {
        var start = (int)Math.Round(at * Rate);
        var left = (float)(gain * Math.Cos((pan + 1) * Math.PI / 4) * Math.Sqrt(2));
        var right = (float)(gain * Math.Sin((pan + 1) * Math.PI / 4) * Math.Sqrt(2));
        if (!IsLoop) Grow(start + sound.Length);
        for (var i = 0; i < sound.Length; i++)
        {
            var place = IsLoop ? ((start + i) % Length + Length) % Length : start + i;
            Left[place] += sound[i] * left;
            Right[place] += sound[i] * right;
        }
        return this;
    }

    public Tape Add(Tape other, double gain = 1)
    {
        if (!IsLoop) Grow(other.Length);
        for (var i = 0; i < other.Length; i++)
        {
            Left[i] += other.Left[i] * (float)gain;
            Right[i] += other.Right[i] * (float)gain;
        }
        return this;
    }

    /// <summary>Puts everything laid so far into a room.</summary>
    public Tape Room(double amount = 0.2, double seconds = 0.9) => Add(Reverb.Of(this, seconds), amount);

    public Tape Through(Filter filter)
    {
        filter.Run(Left, IsLoop);
        filter.Run(Right, IsLoop);
        return this;
    }

    /// <summary>Cuts the rest that nobody hears and fades the last moments, so that the end never clicks.</summary>
    public void Finish()
    {
        if (IsLoop) return;
        var quiet = 0.003f * Left.Concat(Right).Max(Math.Abs);
        var end = Length;
        while (end > 0 && Math.Abs(Left[end - 1]) < quiet && Math.Abs(Right[end - 1]) < quiet) end--;
        var fade = Math.Min(end / 4, Rate / 25);
        for (var i = 0; i < fade; i++)
        {
            var hold = 0.5f - 0.5f * MathF.Cos(MathF.PI * i / fade);
            Left[end - 1 - i] *= hold;
            Right[end - 1 - i] *= hold;
        }
        // A moment of silence keeps the encoder's last block clean.
        Left = [.. Left[..end], .. new float[Rate / 50]];
        Right = [.. Right[..end], .. new float[Rate / 50]];
    }

    /// <summary>Makes both sides equal, as a phone with one speaker would.</summary>
    public void Fold()
    {
        for (var i = 0; i < Length; i++) Left[i] = Right[i] = (Left[i] + Right[i]) / 2;
    }

    private void Grow(int length)
    {
        if (length <= Length) return;
        var left = Left;
        var right = Right;
        Array.Resize(ref left, length);
        Array.Resize(ref right, length);
        Left = left;
        Right = right;
    }
}
