namespace Tessaroon.Client;

/// <summary>Asks the server for rankings.</summary>
public sealed class RankNetManager : Singleton<RankNetManager>
{
    public void RequestAllRankData() { }
}
