namespace Tessaroon.Client;

/// <summary>Takes the server's rankings.</summary>
public sealed class SCRankingHandler : MessageHandler
{
    [Receives]
    [Placeholder]
    public void OnSCGainRanking(SCGainRanking message)
    {
    }
}
