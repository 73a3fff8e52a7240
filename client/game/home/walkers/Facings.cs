namespace Tessaroon.Client;

/// <summary>One doing of a figure from several sides, counted from up (1) over left to down. The right is the left mirrored.</summary>
internal sealed class Facings
{
    private readonly SceneObject? container;
    private readonly SceneObject?[] sides;

    public Facings(SceneObject view, string name, int count = 5)
    {
        sides = new SceneObject?[count];
        container = view.Find(name);
        for (var key = 1; key <= count; key++) sides[key - 1] = container?.Find($"{key}");
        Hide();
    }

    public void Show(int key, Vector2 scale)
    {
        for (var each = 1; each <= sides.Length; each++) sides[each - 1]?.Active = each == key;
        sides[key - 1]?.Transform.Scale = scale;
        container?.Active = true;
    }

    public void Hide() => container?.Active = false;
}
