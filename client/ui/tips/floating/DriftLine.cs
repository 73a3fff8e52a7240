namespace Tessaroon.Client;

/// <summary>One floating message. Its template says where it goes and how it fades.</summary>
public abstract class DriftLine : Component
{
    protected static readonly Vector2 BelowTheMiddle = new(0, -100);

    [Child(".")] private readonly UTweenPosition position = null!;
    [Child(".")] private readonly UTweenAlpha alpha = null!;

    /// <summary>For a newer line. Its action still comes when its time is over.</summary>
    internal void Vanish()
    {
        alpha.Stop();
        alpha.SetAlpha(0);
    }

    protected void MoveToEnd(Vector2 startPos, Action? callBack)
    {
        position.from = startPos;
        position.onFinished = () =>
        {
            EventHelper.Do(callBack);
            SceneObject.Destroy();
        };
        position.Play();
        alpha.Play();

        // It fades in from the next update on, and a picture may be drawn before that.
        alpha.SetAlpha(0);
    }
}
