namespace Tessaroon.Engine;

/// <summary>A named movement of a figure: keys for some of its bones and slots, and cues.</summary>
public sealed class FigureMove
{
    internal FigureMove(string name, float seconds, bool loops) => (Name, Seconds, Loops) = (name, seconds, loops);

    public string Name { get; }
    public float Seconds { get; }

    /// <summary>Whether it repeats when whoever plays it does not say.</summary>
    public bool Loops { get; }

    internal List<(int Number, Curve Curve)> Curves { get; } = [];
    internal List<(float Time, string Name)> Cues { get; } = [];

    internal void Apply(float time, Span<float> pose)
    {
        foreach (var (number, curve) in Curves) pose[number] = curve.At(time);
    }
}
