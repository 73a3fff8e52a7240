namespace Tessaroon.Game.Tests;

// What travels, and how the player knows that nothing is on its way any more.
public sealed partial class TestPlayer
{
    private readonly List<msg_base> answers = [];
    private bool needsEcho, awaitsEcho;

    /// <summary>All messages to game and chat server since the test began.</summary>
    public List<msg_base> Sent { get; } = [];

    /// <summary>All messages from game and chat server since the test began, whether the client handles them or not.</summary>
    public List<msg_base> Received { get; } = [];

    /// <summary>The next such message since the latest action. Each is given only once.</summary>
    public T Await<T>(Predicate<T>? match = null) where T : msg_base
    {
        Until(() => Find() is not null, what: $"a new {typeof(T).Name}");
        var answer = Find()!;
        answers.Remove(answer);
        Settle();
        return answer;

        T? Find() => answers.OfType<T>().FirstOrDefault(each => match?.Invoke(each) ?? true);
    }

    /// <summary>Runs console lines that must succeed, and waits for what they send. The player's own name there is "me".</summary>
    public void Command(params string[] lines)
    {
        BeginAction();
        foreach (var line in lines)
        {
            var words = line.Split(' ');
            if (words is [_, "me", ..]) words[1] = $"{Id}";
            Server.Command(string.Join(' ', words));
        }

        Settle();
    }

    /// <summary>Does in code what has no button, such as a model's request or opening a window, and waits for what comes of it.</summary>
    public void Do(Action action)
    {
        BeginAction();
        action();
        Settle();
    }

    /// <summary>Sends a request past the windows and gives its answer.</summary>
    public T Ask<T>(msg_base request) where T : msg_base
    {
        Do(() => Net.Send(request, false));
        return Await<T>();
    }

    private void BeginAction()
    {
        answers.Clear();
        Tips.Clear();
    }

    private void ListenToMessages()
    {
        // A message that nobody handles would not even be parsed. The real handlers take these places later.
        foreach (var id in MsgHandler.MsgDefDic.Keys) MsgHandler.Reg(id, _ => { });
        MessageTrace.Instance.Added += Note;
    }

    private void Note(MessageTrace.Entry entry)
    {
        if (entry.Message is not { } message) return;
        if (entry.IsSent)
        {
            Sent.Add(message);
            needsEcho = true;
        }
        else if (message is SCHandshake && awaitsEcho)
        {
            awaitsEcho = false;
        }
        else
        {
            if (message is SCCharacterLoginResult { human: { } human }) Id = human.id;
            Received.Add(message);
            answers.Add(message);
        }
    }

    /// <summary>Whether anything may be on its way on either connection. Asks for an echo where only that can tell.</summary>
    private bool PollConnections()
    {
        if (NetManager.Existing is { IsConnecting: true } || NewChatNetManager.Existing is { IsConnecting: true }) return true;
        var game = NetManager.Existing is { IsConnected: true, TcpClient: { IsReady: true } toGame } && !GameLine.IsMute ? toGame : null;
        var chat = NewChatNetManager.Existing is { IsConnected: true, TcpClient: { IsReady: true } toChat } && !ChatLine.IsMute
            ? toChat
            : null;
        awaitsEcho &= game is not null;
        if (game is not null && !SCCommonHandler.IsSCInit && !GameLine.HasWithheld) return true;
        if (awaitsEcho || game?.heartBeatNum > 0 || chat?.heartBeatNum > 0) return true;
        if (!needsEcho) return false;

        // The server answers in order: when a question without effect has been answered, so has all that came before it.
        // The pings also set the client's clock.
        needsEcho = false;
        awaitsEcho = game is not null;
        game?.SendData(new CSPing());
        game?.SendData(new CSHandshake());
        chat?.SetHeartBeat(Time.Real, 1);
        chat?.SendData(new CSPing());
        return game is not null || chat is not null;
    }
}
