namespace Tessaroon.Client;

/// <summary>Keeps a question about gems, or about something final, from being answered by the run of clicks that opened it.</summary>
/// <remarks>A run ends when the player pauses or moves the pointer away, so one who means to answer is not held up.</remarks>
public sealed class QuestionGuard
{
    private const float LeastSeconds = 0.3f, PauseSeconds = 0.6f, SameSpot = 120;

    private float begun = float.NegativeInfinity;
    private Vector2 spot;

    /// <summary>A click that does not count leaves the wait as it is. For what costs no gems: whoever goes on tapping there means it.</summary>
    public bool WaitsOnce { get; init; }

    /// <summary>For a window that comes by itself. A tap that was meant for what it covers may land anywhere, so each has to wait.</summary>
    public bool ComesUnasked { get; init; }

    /// <summary>When the question appears or changes.</summary>
    public void Arm()
    {
        begun = Time.Attentive;
        spot = Input.PointerPosition;
    }

    /// <summary>To be asked at each click on the answer that pays. One that does not count starts the wait anew.</summary>
    public bool Passes()
    {
        var waitsForPause = ComesUnasked || Vector2.Distance(Input.PointerPosition, spot) < SameSpot;
        var passes = Time.Attentive - begun >= (waitsForPause ? PauseSeconds : LeastSeconds);
        if (passes || !WaitsOnce) Arm();
        return passes;
    }
}
