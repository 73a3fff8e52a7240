namespace Tessaroon.Client;

/// <summary>Holds the templates that features have marked for its place.</summary>
public sealed class PlacedWidget : Component
{
    public MainPlace Place;

    protected override void OnAwake()
    {
        foreach (var (_, mark) in Door.Marked<PlacedWidgetAttribute>().Where(each => each.Mark.Place == Place))
        {
            CellTemplates.Load(mark.Template).Copy(Transform);
        }
    }
}
