namespace Tessaroon.Client;

/// <summary>Moves an object along a line, in its parent or in the world. It never overshoots.</summary>
public sealed class UTweenPosition : UTweenValue<Vector2>
{
    public bool m_local = true;

    public void ResetPosition(bool isFrom) => SetPosition(isFrom ? from : to);

    public void SetPosition(Vector2 position)
    {
        if (m_local) Target.LocalPosition = position;
        else Target.WorldPosition = position;
    }

    protected override Vector2 Between(Vector2 start, Vector2 end, float progress) => Lerp(start, end, Math.Clamp(progress, 0, 1));

    protected override void Apply(Vector2 value) => SetPosition(value);
}
