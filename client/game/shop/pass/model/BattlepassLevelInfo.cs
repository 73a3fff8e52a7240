namespace Tessaroon.Client;

/// <summary>A level of the season pass with its two rewards.</summary>
public sealed class BattlepassLevelInfo
{
    /// <summary>0 in a record that only holds the state of a claim.</summary>
    public int Level;

    /// <summary>The points from the level below to this one. 0 means that there is no such level.</summary>
    public int ReqExp;

    public int FreePassRewardType, FreePassRewardId, FreePassRewardCount, FreePassUIFlag;
    public int BattlePassRewardType, BattlePassRewardId, BattlePassRewardCount, BattlePassUIFlag;

    /// <summary>The level whose paid reward is shown below the list while this one is in view.</summary>
    public int ReviewLevel;

    public float ReqGemsPerExp;

    /// <summary>What has been claimed, as <see cref="PassTracks"/>.</summary>
    public int Flag;

    public PassTracks Claimed => (PassTracks)Flag;

    /// <summary>Whether a player who has reached this level can claim something.</summary>
    public bool HasReward(bool isPaid) => Claimed switch
    {
        PassTracks.None => isPaid || FreePassRewardType != 0,
        PassTracks.Free => isPaid,
        _ => false,
    };

    public void SetBattlepassLevelInfo(DActivityBattlepassLevelConf conf)
    {
        Level = conf.level;
        ReqExp = conf.reqExp;
        FreePassRewardType = conf.freePassRewardType;
        FreePassRewardId = conf.freePassRewardId;
        FreePassRewardCount = conf.freePassRewardCount;
        FreePassUIFlag = conf.freePassUIFlag;
        BattlePassRewardType = conf.battlePassRewardType;
        BattlePassRewardId = conf.battlePassRewardId;
        BattlePassRewardCount = conf.battlePassRewardCount;
        BattlePassUIFlag = conf.battlePassUIFlag;
        ReviewLevel = conf.reviewLevel;
        ReqGemsPerExp = conf.reqGemsPerExp;
    }

    public void SetBattlepassLevelInfo(DActivityBattlepassRewardInfo state) => Flag = state.flag;
}
