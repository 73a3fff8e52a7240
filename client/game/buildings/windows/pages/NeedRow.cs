namespace Tessaroon.Client;

/// <summary>One thing that an upgrade asks for: ticked when it is there, else with a button that leads to it.</summary>
public sealed class NeedRow : Component
{
    [Child("Icon")] public readonly Image Icon = null!;
    [Child("Way")] public readonly GameButton Way = null!;
    [Child("Met")] public readonly SceneObject Met = null!;

    [Child("Text")] private readonly Text Label = null!;
    [Child("Way/Face/Text")] private readonly Text WayLabel = null!;

    /// <param name="price">Written on the button, if that asks for gems.</param>
    public void Show(string text, bool isMet, int? price = null)
    {
        Label.Value = text;
        Met.Active = isMet;
        Way.SceneObject.Active = !isMet;
        if (price is { } gems) WayLabel.Value = NumHelper.ToNumberString(gems);
    }
}
