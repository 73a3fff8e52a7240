namespace Tessaroon.Client;

/// <summary>Both connections as the shell drives them. Nothing is made before the login has set it up.</summary>
public sealed class Connections : IConnections
{
    /// <summary>What must stand before a connect: the owners, the flows and the handlers. It may run before every login.</summary>
    public static void SetUp()
    {
        NetManager.Instance.Init();
        NewChatNetManager.Instance.Init();
        NetConnectManager.Instance.Dispose();
        NetConnectManager.Instance.Init();
        MessageManger.Init();
        BattlePingManager.Instance.InitBattleKeepAlive();
    }

    public void UpdateGameWait() => WaitManager.Existing?.Update();

    public void UpdateChatWait() => ChatWaitManager.Existing?.Update();

    public void UpdateGame() => NetManager.GetInstance()?.Update();

    public void UpdateChat() => NewChatNetManager.GetInstance()?.Update();

    public void CheckConnect()
    {
        NetManager.GetInstance()?.CheckConnect();
        NewChatNetManager.GetInstance()?.CheckConnect();
    }

    public void ConnectNewChatServer() => NetConnectManager.Instance.ConnectNewChatServer();

    public void DisposeHandlers() => MessageManger.Dispose();

    public void DisposeGame() => NetManager.GetInstance()?.Dispose();

    public void DisposeChat() => NewChatNetManager.GetInstance()?.Dispose();
}
