using System.Data.Common;

namespace Tessaroon.Server;

/// <summary>A player as one change sees them. Keep neither this nor a slice beyond the call that was given it.</summary>
public sealed class Player
{
    private readonly List<(int MessageId, byte[] Body)> pushes = [];
    private DHuman? update;

    internal Player(Change change, long id) => (Change, Id) = (change, id);

    public long Id { get; }

    /// <summary>The way to other players and to what belongs to nobody.</summary>
    public Change Change { get; }

    /// <summary>Unix milliseconds.</summary>
    public long Now => Change.Now;

    public Random Dice => Change.Dice;

    public bool IsOnline => World.InGame.ContainsKey(Id);

    /// <summary>Members that are set here reach the client in one player update, behind the other messages of the change.</summary>
    public DHuman Update => update ??= new DHuman();

    private World World => Change.World;

    /// <summary>The player's slice of that class, new if there is none yet. Alter it in place; its public properties are stored.</summary>
    public T Get<T>()
        where T : class, new() => Change.Slice<T>(Id, typeof(T).FullName!);

    /// <summary>Sends a message on the game connection, or after the reconnect if that is lost.</summary>
    public void Push(msg_base message) => pushes.Add((message._msgid(), Connection.BodyOf(message)));

    /// <summary>Sends a message on the chat connection, if there is one.</summary>
    public void PushChat(msg_base message)
    {
        var body = Connection.BodyOf(message);
        Change.Then(() => World.InChat.GetValueOrDefault(Id)?.Send(message._msgid(), 0, body));
    }

    /// <summary>Tells all who listen. A listener that fails is logged, and neither stops the others nor undoes the deed.</summary>
    public void Did(IDeed deed)
    {
        foreach (var listen in World.Registry.DeedListeners.GetValueOrDefault(deed.GetType()) ?? [])
        {
            try
            {
                listen(this, deed);
            }
            catch (Exception error) when (error is not DbException)
            {
                World.Options.Log($"a listener of {deed.GetType().Name} failed: {error}");
            }
        }
    }

    /// <summary>Starts a timer, or moves the equal one. It rings at <paramref name="due"/> whether or not anybody plays.</summary>
    public void SetTimer(object timer, long due) => World.Timers.Set(Id, timer, due);

    public void CancelTimer(object timer) => World.Timers.Cancel(Id, timer);

    /// <summary>Ends the session: the client shows the dialog of that reason and has to log in again.</summary>
    public void Kick(LoginVerdict reason) => Dismiss(new SCKickPlayer { resultCode = (int)reason });

    /// <summary>Ends the session with a last message.</summary>
    internal void Dismiss(msg_base farewell)
    {
        World.Sessions.End(Id);

        // What was done in a session is forgotten with it, so the request that ends its own cannot be noted there.
        if (Change.Cause.PlayerId == Id) Change.Cause = (Id, null);

        Change.Then(() =>
        {
            World.InGame.GetValueOrDefault(Id)?.Dismiss(farewell);
            World.InChat.GetValueOrDefault(Id)?.Drop();
        });
    }

    /// <summary>Sends what <see cref="Update"/> holds now and not at the end of the change.</summary>
    internal void PushUpdate()
    {
        if (update is { } human) Push(new SCHumanUpdate { human = human });
        update = null;
    }

    /// <summary>Does work of whose steps the client is not told, because <see cref="RepeatLists"/> will tell the result.</summary>
    internal void Silently(Action work)
    {
        var told = pushes.Count;
        work();
        pushes.RemoveRange(told, pushes.Count - told);
    }

    /// <summary>Sends these stages of the initial data again.</summary>
    internal void RepeatLists(LoginStage first, LoginStage last)
    {
        var steps = World.Registry.LoginSteps.Where(each => each.Stage >= first && each.Stage <= last);
        foreach (var (_, step) in steps.OrderBy(each => each.Stage))
        {
            step(this);
        }
    }

    internal void Post(bool keep)
    {
        PushUpdate();
        if (pushes.Count == 0) return;

        var first = keep ? World.Sessions.Keep(Id, pushes) : null;
        Change.Then(() =>
        {
            foreach (var (index, (messageId, body)) in pushes.Index())
            {
                World.InGame.GetValueOrDefault(Id)?.Send(messageId, first + index ?? 0, body);
            }
        });
    }
}
