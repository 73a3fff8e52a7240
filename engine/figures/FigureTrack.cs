namespace Tessaroon.Engine;

/// <summary>One layer of a figure's movement. A higher track takes over the bones and slots that its move has keys for.</summary>
public sealed class FigureTrack
{
    /// <summary>Null when the track is empty.</summary>
    public FigureMove? Move { get; private set; }

    public bool Loops { get; private set; }

    /// <summary>Seconds into the move.</summary>
    public float Position { get; internal set; }

    /// <summary>A move that does not loop has reached its end, where it stays.</summary>
    public bool HasEnded { get; internal set; }

    internal FigureMove? Next { get; private set; }

    /// <summary>Counts its moves, so that a frame can tell when a listener has started another.</summary>
    internal int Starts { get; private set; }

    internal void Start(FigureMove? move, bool loops, FigureMove? next, float from)
    {
        Move = move;
        Loops = loops;
        Next = next;
        HasEnded = false;
        Position = 0;
        if (move is not null) Position = loops ? Math.Max(from, 0) % move.Seconds : Math.Clamp(from, 0, move.Seconds);
        Starts++;
    }
}
