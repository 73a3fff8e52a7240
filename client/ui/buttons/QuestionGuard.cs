namespace Tessaroon.Client;

/// <summary>Keeps a question about gems, or about something final, from being answered before the player has read it.</summary>
/// <remarks>It asks for a pause only where the player has been tapping, so one who means to answer is not held up.</remarks>
public sealed class QuestionGuard
{
    private const float LeastSeconds = 0.3f, PauseSeconds = 0.6f, SameSpot = 120;

    private float begun = float.NegativeInfinity;
    private Vector2 spot;

    /// <summary>When the question appears or changes.</summary>
    public void Arm()
    {
        begun = Time.Attentive;
        spot = Input.PointerPosition;
    }

    /// <summary>To be asked at each click on the answer that pays. One that does not count starts the wait anew.</summary>
    public bool Passes()
    {
        var pause = Vector2.Distance(Input.PointerPosition, spot) < SameSpot ? PauseSeconds : LeastSeconds;

        // The rest of the run that has opened the question does not get here, but the player is still tapping.
        var passes = Time.Attentive - Math.Max(begun, Pointer.IgnoredAt) >= pause;
        Arm();
        return passes;
    }
}
