namespace Tessaroon.Client;

/// <summary>In development builds Shift with a digit sets the speed of the game, with Alt too in tenths. Shift with Escape quits.</summary>
public sealed class TimeScaleScript : Component
{
#if DEBUG
    protected override void OnFrame()
    {
        if (!Input.IsHeld(Key.Shift)) return;
        if (Input.IsHeld(Key.Escape)) Host.Current.Quit();
        for (var digit = 0; digit <= 9; digit++)
            if (Input.IsHeld(Key.D0 + digit)) Time.Scale = Input.IsHeld(Key.Alt) ? digit / 10f : digit;
    }
#endif
}
