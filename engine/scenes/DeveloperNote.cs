namespace Tessaroon.Engine;

/// <summary>A dark strip with some lines of text, made without theme or pictures so that it works when they do not.</summary>
internal sealed class DeveloperNote
{
    private static readonly TextStyle Style = new() { Size = 32, Weight = TextStyle.SemiBold };

    private readonly Transform strip;

    public DeveloperNote(Transform parent, float height)
    {
        strip = new SceneObject("Note", parent).Add(new Image { Colour = DeveloperKeys.Backdrop, Touchable = false }).Transform;
        strip.SizeDelta = new(0, height);
        Text = new SceneObject("Text", strip).Add(new Text { Style = Style, Alignment = Alignment.Left });
        Text.Transform.Stretch(new(24, 8, 24, 8));
    }

    public Text Text { get; }

    public void Dock(bool atTop)
    {
        var edge = atTop ? 1 : 0;
        strip.Place(new(0, edge), new(1, edge), new(0.5f, edge), default, strip.SizeDelta);
    }
}
