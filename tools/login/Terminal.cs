using System.Collections.Concurrent;
using System.Diagnostics;
using msg;
using Tessaroon.Client;
using Tessaroon.Config;
using Tessaroon.Engine;
using Tessaroon.Protocol;
using Tessaroon.Rows;
using Utils;

namespace Tessaroon.Tools;

/// <summary>A client without windows: messages go to standard output, all else to the error stream.</summary>
internal sealed class Terminal : IDisposable
{
    private const uint PublicRoom = 1;
    private const int FrameMilliseconds = 10;

    /// <summary>How long answers may still come after the last line.</summary>
    private const float LingerSeconds = 1;

    /// <summary>Only these keep the game's handlers; the others would look for windows.</summary>
    private static readonly int[] OfTheLogin =
    [
        MsgDef.SCHandshake, MsgDef.SCSessionId, MsgDef.SCLoginResult, MsgDef.SCAccountReconnectResult, MsgDef.SCKickPlayer,
        MsgDef.SCZChatLoginResult,
    ];

    private readonly Stopwatch clock = Stopwatch.StartNew();
    private readonly BlockingCollection<string> lines = [];
    private readonly Connections connections = new();
    private readonly TerminalView view = new();
    private readonly Host host;
    private msg_base? next;
    private bool isInChat;
    private bool missesChat;
    private bool hasFailedLine;

    public Terminal(HostAndPort game, HostAndPort chat, string uid)
    {
        var packaged = Path.Combine(ContentFolders.Repository!, "content", "packaged");
        host = new Host(new() { PackagedFolder = packaged, Clock = () => clock.Elapsed.TotalSeconds });
        EngineLog.Written += PrintProblem;
        Log.ShowLog = false;
        LoadTables();
        Connections.SetUp();
        foreach (var id in MsgHandler.MsgDefDic.Keys.Except(OfTheLogin)) MsgHandler.Reg(id, _ => { });

        MsgHandler.Reg(MsgDef.SCCharacterLoginResult, message => Enter((SCCharacterLoginResult)message));
        MsgHandler.Reg(MsgDef.SCInitFinish, _ => Arrive());
        MessageTrace.Instance.Added += Print;
        NewChatNetEvent.OnDisConnect += () => isInChat = false;
        NetEvent.OnConnect += () => isInChat = false;
        NotificationManager.Instance.Add(ApplicationCMD.START_CONNECT_CHAT_SERVER, ScheduleChat);
        NotificationManager.Instance.Add(ApplicationCMD.CANCEL_CONNECT_CHAT_SERVER_INVOKE, CancelChat);

        (GlobalConstants.ChatIp, GlobalConstants.ChatPort) = chat;
        GlobalConstants.backupChatIp = GlobalConstants.DeveloperBackupIp = "";
        NetConnectManager.Instance.View = view;
        NetConnectManager.Instance.SetAccountLoginData(uid, password: "", game.Host, game.Port);
        NetConnectManager.Instance.ConnectServer();
    }

    /// <summary>Runs until the input ends. False if a line was not sent, or the server would not have us.</summary>
    public bool Play(TextReader input)
    {
        new Thread(() => ReadAll(input)) { IsBackground = true }.Start();
        var end = float.PositiveInfinity;
        while (view.Failure is null && Time.Real < end)
        {
            Step();
            SendLines();
            if (lines.IsCompleted && next is null && view.HasBeenInGame) end = Math.Min(end, Time.Real + LingerSeconds);
        }

        return view.Failure is null && !hasFailedLine;
    }

    public void Dispose()
    {
        host.Dispose();
        EngineLog.Written -= PrintProblem;
    }

    private static void LoadTables()
    {
        var files = GameRows.Shipped.Files().ToDictionary(file => file.Name, file => file.Bytes);
        ConfigUtil.OpenPackaged = name => files.TryGetValue(name, out var bytes) ? new MemoryStream(bytes) : null;
        ConfFact.Register();
    }

    /// <summary>The game's handler would also fill the models, which want pictures and sounds.</summary>
    private static void Enter(SCCharacterLoginResult result)
    {
        if (result is not { resultCode: > 0, human: { } human })
        {
            new SCAccountHandler().ShowLoginErrorMsg(result.resultCode);
            return;
        }

        PlayerModel.Instance.SetUserID(human.id);
        NetConnectManager.Instance.ConnectNewChatServer();
        NetConnectManager.Instance.SetNewSessionId();
    }

    private static void PrintProblem(LogLine line)
    {
        if (line.Level >= LogLevel.Error) Console.Error.WriteLine(line.Text);
    }

    private static msg_base ToRequest(string line) =>
        line.Trim().Split(' ', 2, StringSplitOptions.TrimEntries) is [var name, ['{', ..] json]
        && name.StartsWith("CS", StringComparison.Ordinal)
            ? MessageJson.Read(name, json)
            : new CSZChatSendMessage { roomType = PublicRoom, content = line };

    private void Arrive()
    {
        NetConnectManager.Instance.EndEntry();
        view.IsInGame = true;
    }

    private void ReadAll(TextReader input)
    {
        while (input.ReadLine() is { } line)
        {
            if (!string.IsNullOrWhiteSpace(line)) lines.Add(line);
        }

        lines.CompleteAdding();
    }

    private void Step()
    {
        Thread.Sleep(FrameMilliseconds);
        NotificationManager.Instance.Update();
        connections.UpdateGameWait();
        connections.UpdateChatWait();
        connections.UpdateGame();
        connections.UpdateChat();
        host.Step(Time.Real - Time.Unscaled);
    }

    /// <summary>A line waits while its connection is down, so that none is lost to a restart.</summary>
    private void SendLines()
    {
        for (next ??= TakeRequest(); next is not null; next = TakeRequest())
        {
            var isChat = next.GetType().Name.StartsWith("CSZChat", StringComparison.Ordinal);
            if (!view.IsInGame || !(isChat ? isInChat : NetManager.Instance.IsConnected)) return;

            (isChat ? NewChatNet.SendWait : Net.SendWait)?.Invoke(next, false);
        }
    }

    private msg_base? TakeRequest()
    {
        try
        {
            return lines.TryTake(out var line) ? ToRequest(line) : null;
        }
        catch (MessageFormatException error)
        {
            Console.Error.WriteLine($"error: {error.Message}");
            hasFailedLine = true;
            return null;
        }
    }

    private void Print(MessageTrace.Entry entry)
    {
        if (entry.IsSent || entry.Message is SCPing) return;

        Console.WriteLine(entry);
        isInChat |= entry.Message is SCZChatLoginResult { resultCode: > 0 };
        missesChat &= !isInChat;
    }

    private void ScheduleChat()
    {
        if (!missesChat) Console.Error.WriteLine("The chat server does not answer; lines wait until it does.");

        missesChat = true;
        CancelChat();
        DelayedCalls.Add(host, GlobalConstants.GetSeconds("RECONNECT_CHAT_SERVER", 10), connections.ConnectNewChatServer);
    }

    private void CancelChat() => DelayedCalls.Cancel(host, connections.ConnectNewChatServer);
}
