namespace Tessaroon.Client;

/// <summary>Shows the button of a fixed place while the feature that has taken the place offers it.</summary>
public sealed class PlacedButton : Component
{
    public MainPlace Place;

    /// <summary>A child, since it is switched off.</summary>
    [Child("Button")] public readonly GameButton Button = null!;

    private Door? door;

    public bool IsTaken => door is not null;

    public void Take(Door? taker)
    {
        door = taker;
        door?.Serve(Button);
        OnLateFrame();
    }

    protected override void OnAwake() => Take(Door.At(Place));

    protected override void OnLateFrame() => Button.SceneObject.Active = door?.IsOffered() ?? false;
}
