namespace Tessaroon.Client;

/// <summary>
/// Names the static method that shows a queued pop-up. It takes nothing, or the first of the data that the pop-up was queued with.
/// Without such data it is left out, unless its parameter is optional. If it finds nothing to show, it asks the queue for the next one.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class PopUpAttribute(MessageQueueType type) : Attribute
{
    public MessageQueueType Type => type;
}
