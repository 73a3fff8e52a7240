namespace Tessaroon.Engine;

/// <summary>Which of a set of keys or buttons are held, and which went down or up in this frame.</summary>
internal sealed class Switches<T> where T : struct, Enum
{
    public HashSet<T> Held { get; } = [];
    public HashSet<T> Pressed { get; } = [];
    public HashSet<T> Released { get; } = [];

    public void Press(T which)
    {
        if (Held.Add(which)) Pressed.Add(which);
    }

    public void Release(T which)
    {
        if (Held.Remove(which)) Released.Add(which);
    }

    public void NextFrame()
    {
        Pressed.Clear();
        Released.Clear();
    }
}
