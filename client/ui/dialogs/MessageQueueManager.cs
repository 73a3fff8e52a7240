namespace Tessaroon.Client;

/// <summary>Holds pop-ups until the player is at home and at leisure.</summary>
public sealed class MessageQueueManager : Singleton<MessageQueueManager>
{
    public bool IsContainKey(MessageQueueType type) => false;

    public void AddMessage(MessageQueueType type, bool isCheck, params object[]? data) { }
}
