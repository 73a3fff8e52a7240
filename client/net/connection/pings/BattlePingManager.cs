namespace Tessaroon.Client;

/// <summary>Tells the server now and then that a battle is still being fought.</summary>
public sealed class BattlePingManager : Singleton<BattlePingManager>
{
    private float keepAlive = 60;
    private float lastSendTime;

    [Uncalled]
    public float GetBattleKeepAlive() => keepAlive;

    [Uncalled]
    public void SetBattleKeepAlive(float seconds) => keepAlive = seconds;

    public void InitBattleKeepAlive()
    {
        if (GameConstants.BATTLE_KEEP_ALIVE_SECONDS is { IsPresent: true } seconds) keepAlive = seconds.Value;
    }

    /// <summary>May be called in every frame.</summary>
    public void SendBattlePing()
    {
        if (Time.Real - lastSendTime <= keepAlive) return;
        lastSendTime = Time.Real;
        SendBattlePingMsg();
    }

    public void SendBattlePingMsg() => Net.Send(new CSBattlePing(), false);
}
