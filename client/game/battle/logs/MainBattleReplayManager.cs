namespace Tessaroon.Client;

/// <summary>Says whether fights are written to a file.</summary>
public static class MainBattleReplayManager
{
    /// <summary>False for builds that log in through the online address.</summary>
    public static bool Open => !GameConfigManager.Instance.OnLineUrlLogin;
}
