namespace Tessaroon.Client;

/// <summary>Takes the server's rankings.</summary>
public sealed class SCRankingHandler : MessageHandler
{
    [Receives]
    public void OnSCGainRanking(SCGainRanking message) => RankModel.Instance.OnSCGainRanking(message);
}
