namespace Tessaroon.Client;

/// <summary>One floating message. Its template says where it goes and how it fades.</summary>
public abstract class DriftLine : Component
{
    protected static readonly Vector2 BelowTheMiddle = new(0, -100);

    [Child(".")] private readonly UTweenPosition Position = null!;
    [Child(".")] private readonly UTweenAlpha Alpha = null!;

    protected void MoveToEnd(Vector2 startPos, Action? callBack)
    {
        Position.from = startPos;
        Position.onFinished = () =>
        {
            EventHelper.Do(callBack);
            SceneObject.Destroy();
        };
        Position.Play();

        // The movement begins with the next update, and a picture may be drawn before that.
        Alpha.SetAlpha(0);
        Alpha.Play();
    }
}
