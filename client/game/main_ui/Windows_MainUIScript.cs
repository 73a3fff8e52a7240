namespace Tessaroon.Client;

/// <summary>The main interface over the city: player and goods above, builders left, events right, the dock under the thumb.</summary>
/// <remarks>Each of those is a component of the template that keeps itself up to date. Only they catch the pointer.</remarks>
[View(Template)]
public sealed class Windows_MainUIScript : UIView
{
    private const string Template = "Windows_MainUI/Windows_MainUI";

    [Child("Top/Food")] private readonly SceneObject food = null!;
    [Child("Top/Iron")] private readonly SceneObject iron = null!;
    [Child("Top/People")] private readonly SceneObject people = null!;
    [Child("Top/Gems")] private readonly SceneObject gems = null!;
    [Child("Dock")] private readonly Dock dock = null!;
    [Child("Side")] private readonly SideColumn side = null!;

    /// <summary>Loads the template on first use, and again after the layers were emptied.</summary>
    public override void Show(Transform? parent)
    {
        Load(Template);
        base.Show(parent);
    }

    protected override void OnInit()
    {
        ResourceHarvestManager.Instance.SetMainUITarget(food, iron, people);
        ResourceHarvestManager.Instance.SetGemTarget(gems);
        dock.Show(DockEntry.OfFeatures);
        side.Show(SideEntry.OfFeatures);
    }
}
