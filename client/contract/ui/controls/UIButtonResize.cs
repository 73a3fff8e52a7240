namespace Tessaroon.Client;

/// <summary>Widens a button in steps with the length of its label.</summary>
public sealed class UIButtonResize : Component
{
    private Text? label;

    public void ResizeButton()
    {
        if (label?.Value.Length is > 0 and var length) Transform.Width = length switch { > 20 => 450, > 15 => 420, > 10 => 390, _ => 350 };
    }

    protected override void OnAwake() =>
        (label = SceneObject.GetBelow<Text>(inactiveToo: true))?.Transform.SetOffsets(new(20, 0), new(-20, 0));

    protected override void OnEnable() => ResizeButton();
}
