/*
 * Sends analytics events for quests, event quests, summons, ads and sales. The number sn picks the
 * config row of the event, except in SpecialSellBuyCollection, where it stands for the sale. Plain
 * quests pass bare values to SendQuest, where the row supplies the field names; event quests go
 * through SendLevel with a row from a table of their own, and the summon and ad events name their
 * fields here.
 */
namespace Tessaroon.Client;

// The events that the game never records, most of them of quests and event quests.
public sealed partial class DataCollectionManager
{
    private const int SaleOrdered = 210000, FailedFilm = 460008;

    public void FirstEnterBattleCollection(int sn) { }

    public void FirstKillWaveCollection(int sn, int wave) { }

    public void EnterQuestCollection(int sn, int levelId) => SendQuest(sn, levelId);

    public void AttackQuestCollection(int sn, int levelId) => SendQuest(sn, levelId);

    public void QuestFirstEnterBattleCollection(int sn, int levelId) => SendQuest(sn, levelId);

    public void QuestEnterBattleCollection(int sn, int levelId) => SendQuest(sn, levelId);

    /// <summary>
    /// The level goes first and revive second, the reverse of the parameters after sn, because
    /// SendQuest matches values to names by position.
    /// </summary>
    public void WinQuestDataCollection(int sn, int revive, int levelId) => SendQuest(sn, levelId, revive);

    public void VictoryQuestDataCollection(int sn, int revive, int levelId) => SendQuest(sn, levelId, revive);

    public void FailedQuestDataCollection(int sn, int revive, int levelId) => SendQuest(sn, levelId, revive);

    public void FirstQuestFirstKillWave(int sn, int wave, int levelId) => SendQuest(sn, levelId, wave);

    public void QuestKillWaveCollection(int sn, int wave, int levelId) => SendQuest(sn, levelId, wave);

    public void EnterEQuestDataCollection(int sn, int levelDataSn) => SendLevel(ConfEnterEQuestData.Get(sn), levelDataSn);

    public void AttackEQuestDataCollection(int sn, int levelDataSn) => SendLevel(ConfAttackEQuestData.Get(sn), levelDataSn);

    public void EQuestFirstEnterBattleCollection(int sn, int levelDataSn) => SendLevel(ConfEQuestFirstEnterBattle.Get(sn), levelDataSn);

    public void EQuestEnterBattleCollection(int sn, int levelDataSn) => SendLevel(ConfEQuestEnterBattle.Get(sn), levelDataSn);

    public void WinEQuestDataCollection(int sn, int levelDataSn, int revive, int score, int highscore) =>
        SendLevel(ConfWinEQuestData.Get(sn), levelDataSn, Outcome(revive, score, highscore));

    public void VictoryEQuestDataCollection(int sn, int levelDataSn, int revive, int score, int highscore) =>
        SendLevel(ConfVictoryEQuestData.Get(sn), levelDataSn, Outcome(revive, score, highscore));

    public void FailedEQuestDataCollection(int sn, int levelDataSn, int revive, int score, int highscore) =>
        SendLevel(ConfFailedEQuestData.Get(sn), levelDataSn, Outcome(revive, score, highscore));

    public void EQuestFirstKillWaveCollection(int sn, int levelDataSn, int wave) =>
        SendLevel(ConfEQuestFirstKillWave.Get(sn), levelDataSn, ("wave", wave));

    public void EQuestKillWaveCollection(int sn, int levelDataSn, int wave) =>
        SendLevel(ConfEQuestKillWave.Get(sn), levelDataSn, ("wave", wave));

    /// <summary>
    /// The diamondBalance field is not passed in: it is the player's Gem at the moment of the call.
    /// </summary>
    public void SummonDataCollection(
        int sn, int summonSn, int summonGroupId, int summonTroopGroupId, int summonDiamondOrToken, int summonGuide,
        int summonSpecialWeigh) => SendFields(
            ConfSummonData.Get(sn),
            ("summonSn", summonSn),
            ("summonGroupId", summonGroupId),
            ("summonTroopGroupId", summonTroopGroupId),
            ("summonDiamondOrToken", summonDiamondOrToken),
            ("summonGuide", summonGuide),
            ("summonSpecialWeigh", summonSpecialWeigh),
            ("diamondBalance", PlayerModel.Instance.Gem));

    /// <summary>
    /// Event 460008 carries a reason next to the ad id; for other numbers the error text is
    /// dropped.
    /// </summary>
    public void LoadMopubCollection(int sn, string res, string error) =>
        SendFields(ConfMopubVideoAD.Get(sn), sn == FailedFilm ? [("adid", res), ("reason", error)] : [("adid", res)]);

    public void SpecialSellBuyCollection(int sn)
    {
        // Here sn names the sale and SaleOrdered the event. If either the row or the sale is
        // missing, nothing is sent.
        if (ConfSpecialSellBuy.Get(SaleOrdered) is not { } row || SaleFields(sn) is not { } sale) return;
        SDKManager.Instance.SendEvent(row.key, SaleOrdered, row.type, ShopPayload([.. sale, .. BuyerFields(), TimeOnline()]));
    }

    private static (string, int)[] Outcome(int revive, int score, int highscore) =>
        [("revive", revive), ("score", score), ("highscore", highscore)];

    /// <summary>A quest's row names its fields; the name may be empty.</summary>
    private static void SendQuest(int sn, params int[] values)
    {
        // A number without a row sends nothing.
        if (ConfQuestLevelData.Get(sn) is not { } row) return;
        // Zip pairs by position and stops at the shorter list. With level 5 and wave 3, value1
        // names the 5 and value2 the 3; with the level alone, value2 is not used.
        SendValues(row, new[] { row.value1, row.value2 }.Zip(values));
    }
}
