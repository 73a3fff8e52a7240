namespace Tessaroon.Client;

/// <summary>Keeps the second half of a double tap from counting.</summary>
public sealed class TapGuard
{
    private const float Seconds = 0.3f;

    private float deafUntil;

    /// <summary>For a button that has just appeared, perhaps under the finger.</summary>
    public void Arm() => deafUntil = Time.Attentive + Seconds;

    public bool Passes()
    {
        if (Time.Attentive < deafUntil) return false;
        Arm();
        return true;
    }
}
