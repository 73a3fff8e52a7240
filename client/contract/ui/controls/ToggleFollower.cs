namespace Tessaroon.Client;

/// <summary>Shows the state of the toggle on its object, from the start and at every change.</summary>
public abstract class ToggleFollower : Component
{
    protected abstract void Show(Toggle toggle);

    protected override void OnAwake()
    {
        var toggle = Get<Toggle>()!;
        toggle.Changed += _ => Show(toggle);
        Show(toggle);
    }
}
