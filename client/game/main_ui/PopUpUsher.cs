namespace Tessaroon.Client;

/// <summary>Asks for the next queued pop-up whenever the city comes into view bare: on arrival, and after the last window.</summary>
public sealed class PopUpUsher : Component
{
    private bool wasBare;

    protected override void OnEnable() => wasBare = false;

    protected override void OnLateFrame()
    {
        var isBare = MessageQueueManager.IsCityBare;
        if (isBare && !wasBare) MessageQueueManager.Instance.CheckMessageQueue(0);
        wasBare = isBare;
    }
}
