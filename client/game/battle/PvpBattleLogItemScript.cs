namespace Tessaroon.Client;

/// <summary>One raid in a list of them.</summary>
public sealed class PvpBattleLogItemScript : Component
{
    [Placeholder] public void InitUI(DBattleLog log, PvpLogTypeFrom from) { }
}
