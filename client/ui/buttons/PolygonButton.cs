namespace Tessaroon.Client;

/// <summary>A button in the shape of a polygon. What hits only its rectangle goes to the next object of the same name underneath.</summary>
/// <remarks>It takes no drags, so that the map under it can be moved; a drag takes the click away by itself.</remarks>
public sealed class PolygonButton : ScaleResponse, IClickReceiver, IDownReceiver, IUpReceiver
{
    public SceneObject? m_Target;
    public Vector2 m_Pressed = new(0.9f);

    /// <summary>The corners in the object's own space, y upwards.</summary>
    public Vector2[] Points = [];

    public Action<SceneObject>? onClick;

    private bool isPressed;

    protected override Transform? Scaled => m_Target?.Transform;

    public void SetActive(bool active) => SceneObject.Active = active;

    /// <summary>By the even-odd rule.</summary>
    public bool Contains(Vector2 screenPoint)
    {
        var point = Transform.ScreenToLocal(screenPoint);
        var isInside = false;
        for (var (i, j) = (0, Points.Length - 1); i < Points.Length; j = i++)
        {
            var (a, b) = (Points[i], Points[j]);
            if (a.Y <= point.Y != b.Y <= point.Y && point.X < a.X + (point.Y - a.Y) * (b.X - a.X) / (b.Y - a.Y)) isInside = !isInside;
        }
        return isInside;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        isPressed = Contains(pointer.Position);
        if (isPressed) ScaleBy(m_Pressed);
        else PassOn(PointerEventKind.Down, pointer, pointer.Position);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        // The release belongs to whoever took the press, wherever the pointer has gone since.
        if (isPressed) ScaleBy(Vector2.One);
        else PassOn(PointerEventKind.Up, pointer, pointer.PressPosition);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (isPressed || Contains(pointer.Position)) EventHelper.Do(onClick, SceneObject);
        else PassOn(PointerEventKind.Click, pointer, pointer.Position);
    }

    private void PassOn(PointerEventKind kind, PointerEvent pointer, Vector2 at)
    {
        var below = PointerHits.At(at).SkipWhile(hit => hit != SceneObject).Skip(1);
        Pointer.Send(below.FirstOrDefault(hit => hit.Name == Name), kind, pointer);
    }
}
