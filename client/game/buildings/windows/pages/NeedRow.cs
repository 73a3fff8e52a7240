namespace Tessaroon.Client;

/// <summary>One thing that an upgrade asks for: ticked when it is there, else with a button that leads to it.</summary>
public sealed class NeedRow : Component
{
    [Child("Icon")] public readonly Image Icon = null!;
    [Child("Way")] public readonly GameButton Way = null!;
    [Child("Met")] public readonly SceneObject Met = null!;

    [Child("Text")] private readonly Text label = null!;
    [Child("Way/Face/Text")] private readonly Text wayLabel = null!;
    [Child("Way/Face/Icon", Optional = true)] private readonly SceneObject? gem = null;

    /// <param name="price">In gems; null if the button only shows the way.</param>
    public void Show(string text, bool isMet, int? price = null)
    {
        label.Value = text;
        Met.Active = isMet;
        Way.SceneObject.Active = !isMet;
        gem?.Active = price is not null;
        wayLabel.Value = price is { } gems ? NumHelper.ToNumberString(gems) : GameText.Of("building_need_hall_btn");
    }
}
