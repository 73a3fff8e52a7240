namespace Tessaroon.Client;

/// <summary>Asks the server for rankings.</summary>
public sealed class RankNetManager : Singleton<RankNetManager>
{
    [Placeholder] public void RequestAllRankData() { }
}
