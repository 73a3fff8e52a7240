namespace Tessaroon.Client;

/// <summary>Takes the messages of the raid season. The game has none; a patch may fill the methods.</summary>
public sealed class SCRaidHandler : MessageHandler
{
    [Receives] public void OnSCRaidSeasonInfo(SCRaidSeasonInfo message) { }
    [Receives] public void OnSCObtainSeasonReward(SCObtainSeasonReward message) { }
    [Receives] public void OnSCGetRaidSeasonRank(SCGetRaidSeasonRank message) { }
}
