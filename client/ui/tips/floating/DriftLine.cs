namespace Tessaroon.Client;

/// <summary>One floating message. Its template says where it goes and how it fades.</summary>
public abstract class DriftLine : Component
{
    protected static readonly Vector2 BelowTheMiddle = new(0, -100);

    [Child(".")] private readonly UTweenPosition Position = null!;
    [Child(".")] private readonly UTweenAlpha Alpha = null!;

    /// <summary>For a newer line. Its action still comes when its time is over.</summary>
    internal void Vanish()
    {
        Alpha.Stop();
        Alpha.SetAlpha(0);
    }

    protected void MoveToEnd(Vector2 startPos, Action? callBack)
    {
        Position.from = startPos;
        Position.onFinished = () =>
        {
            EventHelper.Do(callBack);
            SceneObject.Destroy();
        };
        Position.Play();
        Alpha.Play();

        // It fades in from the next update on, and a picture may be drawn before that.
        Alpha.SetAlpha(0);
    }
}
