namespace Tessaroon.Client;

/// <summary>The event bus: features tell each other what happened by the keys of <see cref="ApplicationCMD"/>, from any thread.</summary>
public sealed class NotificationManager
{
    private static readonly object[] NoValue = [];

    private readonly Lock gate = new();
    private readonly Dictionary<string, Channel> channels = [];
    private List<MessageObject> due = [];
    private List<MessageObject> raisedByListeners = [];
    private bool isInCalling;

    /// <param name="value">The one value that was raised; for none or several, an array of them.</param>
    public delegate void MsgCallback(object? value);

    public delegate void MsgCallbackForVoid();

    public static NotificationManager Instance => SingletonProvider<NotificationManager>.Singleton;

    /// <param name="owner">Ends the subscription. A method of a component or singleton is owned by its object anyway.</param>
    public void Add(string key, MsgCallback callback, IOwner? owner = null)
    {
        lock (gate) Open(key).WithValue.Add(callback, owner);
    }

    /// <inheritdoc cref="Add(string, MsgCallback, IOwner?)"/>
    public void Add(string key, MsgCallbackForVoid callback, IOwner? owner = null)
    {
        lock (gate) Open(key).WithoutValue.Add(callback, owner);
    }

    /// <summary>Like Add, for an event that always brings a value of this type. Another one is an error in the log.</summary>
    public void Listen<T>(string key, Action<T> listener, IOwner? owner = null) =>
        Listen(key, value => EventValue.Unpack(key, value, listener), listener, owner);

    /// <inheritdoc cref="Listen{T}"/>
    public void Listen<T1, T2>(string key, Action<T1, T2> listener, IOwner? owner = null) =>
        Listen(key, value => EventValue.Unpack(key, value, listener), listener, owner);

    /// <inheritdoc cref="Listen{T}"/>
    public void Listen<T1, T2, T3>(string key, Action<T1, T2, T3> listener, IOwner? owner = null) =>
        Listen(key, value => EventValue.Unpack(key, value, listener), listener, owner);

    /// <inheritdoc cref="Listen{T}"/>
    public void Listen<T1, T2, T3, T4>(string key, Action<T1, T2, T3, T4> listener, IOwner? owner = null) =>
        Listen(key, value => EventValue.Unpack(key, value, listener), listener, owner);

    public void Remove(string key, MsgCallback callback)
    {
        lock (gate) channels.GetValueOrDefault(key)?.WithValue.Remove(callback);
    }

    public void Remove(string key, MsgCallbackForVoid callback)
    {
        lock (gate) channels.GetValueOrDefault(key)?.WithoutValue.Remove(callback);
    }

    /// <summary>For a listener of one value that Listen has added.</summary>
    public void Remove<T>(string key, Action<T> listener)
    {
        lock (gate) channels.GetValueOrDefault(key)?.WithValue.Remove(listener);
    }

    public void Notify(string key) => Notify(key, NoValue);

    public void Notify(string key, object? first, object? second, params object?[] more) => Notify(key, Join(first, second, more));

    /// <summary>Arrives with the next pump. A key that nobody ever asked for is dropped.</summary>
    /// <remarks>What a listener raises arrives a pump later, and only once a pump has found no other event to deliver.</remarks>
    public void Notify(string key, object? value)
    {
        lock (gate)
        {
            if (channels.ContainsKey(key)) (isInCalling ? raisedByListeners : due).Add(new(value, key));
        }
    }

    public void NotifyImmediate(string key) => NotifyImmediate(key, NoValue);

    public void NotifyImmediate(string key, object? first, object? second, params object?[] more) =>
        NotifyImmediate(key, Join(first, second, more));

    public void NotifyImmediate(string key, object? value)
    {
        lock (gate) Deliver(new(value, key));
    }

    /// <summary>One step of the pump: delivers what is due, or else makes due what listeners have raised.</summary>
    public void Update()
    {
        lock (gate)
        {
            if (due.Count == 0)
            {
                (due, raisedByListeners) = (raisedByListeners, due);
                return;
            }

            isInCalling = true;
            foreach (var message in due) Deliver(message);
            due.Clear();
            isInCalling = false;
        }
    }

    private static object?[] Join(object? first, object? second, object?[] more) => [first, second, .. more];

    private static void Report(Exception exception, MessageObject message, bool again) =>
        EngineLog.Error($"CallbackError:{message.MsgName} : {exception}");

    private void Listen(string key, MsgCallback callback, Delegate listener, IOwner? owner)
    {
        lock (gate) Open(key).WithValue.Add(callback, owner, listener);
    }

    private Channel Open(string key) => channels.TryGetValue(key, out var channel) ? channel : channels[key] = new(new(), new());

    private void Deliver(MessageObject message)
    {
        if (!channels.TryGetValue(message.MsgName, out var channel)) return;
        channel.WithValue.Raise(message, static (listener, each) => listener(each.MsgValue), Report);
        channel.WithoutValue.Raise(message, static (listener, _) => listener(), Report);
    }

    private sealed record Channel(Listeners<MsgCallback> WithValue, Listeners<MsgCallbackForVoid> WithoutValue);
}
