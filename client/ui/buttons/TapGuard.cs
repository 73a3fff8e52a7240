namespace Tessaroon.Client;

/// <summary>Gives a page or a window that comes by itself a moment to be seen, before a tap that was meant for something else leads on.</summary>
public sealed class TapGuard(float seconds = 0.3f)
{
    private float deafUntil;

    /// <summary>When something new is there to be seen.</summary>
    public void Arm() => deafUntil = Time.Attentive + seconds;

    public bool Passes()
    {
        if (Time.Attentive < deafUntil) return false;
        Arm();
        return true;
    }
}
