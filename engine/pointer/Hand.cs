namespace Tessaroon.Engine;

/// <summary>A player for tests and scenes. It goes through the same queue as a real device and steps the frames that it needs.</summary>
/// <param name="id">A finger, or <see cref="Input.MouseId"/>. Two hands with different ids are two fingers.</param>
public sealed class Hand(Host host, int id = 0)
{
    private const float RestSeconds = 0.1f;

    public Vector2 Position { get; private set; }

    /// <summary>The middle of an object on the screen, after pending layouts.</summary>
    public static Vector2 Middle(SceneObject target)
    {
        Layout.RebuildAllNow();
        return target.Transform.LocalToScreen(target.Transform.Rect.Centre);
    }

    /// <summary>Taps where the object is; whatever covers it there gets the tap.</summary>
    public void Tap(SceneObject target) => Tap(Middle(target));

    public void Tap(Vector2 point)
    {
        Press(point);
        Release();
    }

    public void Press(SceneObject target) => Press(Middle(target));

    public void Press(Vector2 point)
    {
        Position = point;
        Input.QueueDown(id, Position);
        host.Step();
    }

    /// <summary>Moves evenly, pressed or not; with no time given, in one frame.</summary>
    public void MoveTo(Vector2 point, float seconds = 0)
    {
        var from = Position;
        var frames = Math.Max((int)MathF.Round(seconds * 60), 1);
        for (var frame = 1; frame <= frames; frame++)
        {
            Position = Vector2.Lerp(from, point, frame / (float)frames);
            Input.QueueMove(id, Position);
            host.Step();
        }
    }

    public void Release()
    {
        Input.QueueUp(id, Position);
        host.Step();
    }

    public void Drag(SceneObject target, Vector2 by, float seconds = 0.3f) => Drag(Middle(target), by, seconds);

    /// <summary>Rests before it lets go, so that nothing glides on.</summary>
    public void Drag(Vector2 from, Vector2 by, float seconds = 0.3f)
    {
        Press(from);
        MoveTo(from + by, seconds);
        host.StepSeconds(RestSeconds);
        Release();
    }

    /// <summary>Lets go in full motion.</summary>
    public void Fling(SceneObject target, Vector2 by, float seconds = 0.1f)
    {
        Press(target);
        MoveTo(Position + by, seconds);
        Release();
    }

    /// <param name="notches">Positive is away from the player.</param>
    public void Wheel(SceneObject target, float notches) => Wheel(Middle(target), notches);

    public void Wheel(Vector2 point, float notches)
    {
        Input.QueueWheel(point, new(0, notches));
        host.Step();
    }

    /// <summary>Character by character, to whoever has the focus.</summary>
    public void Type(string text)
    {
        foreach (var character in text.EnumerateRunes()) Input.QueueTyped(character.ToString());
        host.Step();
    }

    public void Strike(Key key, KeyModifiers modifiers = KeyModifiers.None)
    {
        Input.QueueKeyDown(key, modifiers);
        Input.QueueKeyUp(key);
        host.Step();
    }
}
