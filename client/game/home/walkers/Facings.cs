namespace Tessaroon.Client;

/// <summary>One doing of a figure from five sides, from 1 (up) over 3 (left) to 5 (down). The right is the left mirrored.</summary>
internal sealed class Facings
{
    private const int Count = 5;

    private readonly SceneObject? container;
    private readonly SceneObject?[] sides = new SceneObject?[Count];

    public Facings(SceneObject view, string name)
    {
        container = view.Find(name);
        for (var key = 1; key <= Count; key++) sides[key - 1] = container?.Find($"{key}");
        Hide();
    }

    public void Show(int key, Vector2 scale)
    {
        for (var each = 1; each <= Count; each++) sides[each - 1]?.Active = each == key;
        sides[key - 1]?.Transform.Scale = scale;
        container?.Active = true;
    }

    public void Hide() => container?.Active = false;
}
