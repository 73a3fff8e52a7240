namespace Tessaroon.Client;

/// <summary>Takes the messages of events, tower and world boss. The game has none of these modes; a patch may fill the methods.</summary>
public sealed class SCActivitybarrierHandler : MessageHandler
{
    [Receives] public void OnSCActivityBarrierInit(SCActivityBarrierInit message) { }
    [Receives] public void OnSCActivityBarrierAdd(SCActivityBarrierAdd message) { }
    [Receives] public void OnSCActivityBarrierDel(SCActivityBarrierDel message) { }
    [Receives] public void OnSCClearActivityNewStatus(SCClearActivityNewStatus message) { }
    [Receives] public void OnSCStageLevelActivityBattle(SCStageLevelActivityBattle message) { }
    [Receives] public void OnSCActivityBarrierUpdate(SCActivityBarrierUpdate message) { }
    [Receives] public void OnSCMonthBattle(SCMonthBattle message) { }
    [Receives] public void OnSCAllPassReward(SCAllPassReward message) { }
    [Receives] public void OnSCMonthRanking(SCMonthRanking message) { }
    [Receives] public void OnSCClearAllActivityNewStatus(SCClearAllActivityNewStatus message) { }
    [Receives] public void OnSCMyMonthRanking(SCMyMonthRanking message) { }
    [Receives] public void OnSCMonthReward(SCMonthReward message) { }
    [Receives] public void OnSCObtainMonthReward(SCObtainMonthReward message) { }
    [Receives] public void OnSCHeroRecordUpdate(SCHeroRecordUpdate message) { }
    [Receives] public void OnSCBabelTowerMainInfo(SCBabelTowerMainInfo message) { }
    [Receives] public void OnSCBabelSelectBuff(SCBabelSelectBuff message) { }
    [Receives] public void OnSCBabelRankInfo(SCBabelRankInfo message) { }
    [Receives] public void OnSCSendSettlementUI(SCSendSettlementUI message) { }
    [Receives] public void OnSCRankReward(SCRankReward message) { }
    [Receives] public void OnSCBabelBattleStart(SCBabelBattleStart message) { }
    [Receives] public void OnSCTowerBuff(SCTowerBuff message) { }
    [Receives] public void OnSCBeginnerQuestBattle(SCBeginnerQuestBattle message) { }
    [Receives] public void OnSCWorldBossBattleStart(SCWorldBossBattleStart message) { }
    [Receives] public void OnSCWorldBossMainInfo(SCWorldBossMainInfo message) { }
    [Receives] public void OnSCGetWorldBossGlobalDamage(SCGetWorldBossGlobalDamage message) { }
    [Receives] public void OnSCWorldBossSettlement(SCWorldBossSettlement message) { }
    [Receives] public void OnSCWorldBossRankInfo(SCWorldBossRankInfo message) { }
    [Receives] public void OnSCSendWorldBossCountReward(SCSendWorldBossCountReward message) { }
    [Receives] public void OnSCCollectWorldBossReward(SCCollectWorldBossReward message) { }
    [Receives] public void OnSCWorldBossEnergyUpdate(SCWorldBossEnergyUpdate message) { }
    [Receives] public void OnSCNewPveTakeBox(SCNewPveTakeBox message) { }
    [Receives] public void OnSCNewPveBattleStart(SCNewPveBattleStart message) { }
}
