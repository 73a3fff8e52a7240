namespace Tessaroon.Client;

/// <summary>Lets a tab, switch or check box sound under the finger. One that code flips stays silent.</summary>
public sealed class ToggleSound : Component, IDownReceiver, IClickReceiver
{
    private bool wasOn;

    public void OnPointerDown(PointerEvent pointer) => wasOn = Get<Toggle>()!.IsOn;

    public void OnPointerClick(PointerEvent pointer)
    {
        // A GameButton on the same object plays a sound of its own, and a tap on the open tab changes nothing.
        if (Get<GameButton>() is not null || Get<Toggle>() is not { IsUsable: true, FlipsOnTap: true, Group: var group }) return;
        if (group is null || !wasOn) SoundManager.Instance.PlaySound(SoundType.MUSIC_Click);
    }
}
