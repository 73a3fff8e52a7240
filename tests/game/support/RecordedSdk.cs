namespace Tessaroon.Game.Tests;

/// <summary>Takes the place of the platform's services and notes what the game tells them.</summary>
internal sealed class RecordedSdk : SDKBase
{
    public RecordedSdk() => SDKManager.Instance.sdkObj = this;

    public List<GameEvent> Events { get; } = [];

    /// <summary>The planned notifications: seconds by id.</summary>
    public Dictionary<int, int> Pushes { get; } = [];

    public override void SDKSendGameEvent(GameEvent gameEvent) => Events.Add(gameEvent);

    public override void SDKLocalPush(int id, int type, string title, string content, int delaySeconds) => Pushes.Add(id, delaySeconds);

    public override void SDKCancelLocalPush(int pushId) => Pushes.Remove(pushId);
}
