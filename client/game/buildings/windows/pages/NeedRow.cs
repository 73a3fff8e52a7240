namespace Tessaroon.Client;

/// <summary>One thing that an upgrade asks for: ticked when it is there, else with a button that leads to it.</summary>
public sealed class NeedRow : Component
{
    public Image Icon = null!;
    public Text Label = null!, WayLabel = null!;
    public SceneObject Met = null!;
    public GameButton Way = null!;

    /// <param name="price">Written on the button, if that asks for gems.</param>
    public void Show(string text, bool isMet, int? price = null)
    {
        Label.Value = text;
        Met.Active = isMet;
        Way.SceneObject.Active = !isMet;
        if (price is { } gems) WayLabel.Value = NumHelper.ToNumberString(gems);
    }
}
