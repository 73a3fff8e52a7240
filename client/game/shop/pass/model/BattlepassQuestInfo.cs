namespace Tessaroon.Client;

/// <summary>A quest of the season pass and how far the player has come with it.</summary>
public sealed class BattlepassQuestInfo
{
    /// <summary>The objective of a quest that has a button for a film.</summary>
    public const int WatchFilms = 13;

    public int Sn, UiFlag, Type, NextQuestId, ObjectiveType, ObjectiveValue, RewardExpCount, Process;
    public string? Icon, Name, Description, ObjectiveParam1, ObjectiveParam2;

    /// <summary>0 until the reward is claimed.</summary>
    public int Flag;

    /// <summary>False for a record that only holds a progress.</summary>
    public bool IsConfigured { get; private set; }

    public bool IsDone => Process >= ObjectiveValue;

    public bool CanClaim => IsConfigured && IsDone && Flag == 0;

    public void SetBattlepassQuestInfo(DActivityBattlepassQuestConf conf)
    {
        IsConfigured = true;
        Sn = conf.sn;
        Icon = conf.icon;
        Name = conf.name;
        Description = conf.description;
        UiFlag = conf.uiFlag;
        Type = conf.type;
        NextQuestId = conf.nextQuestId;
        ObjectiveType = conf.objectiveType;
        ObjectiveParam1 = conf.objectiveParam1;
        ObjectiveParam2 = conf.objectiveParam2;
        ObjectiveValue = conf.objectiveValue;
        RewardExpCount = conf.rewardExpCount;
    }

    public void SetBattlepassQuestInfo(DActivityBattlepassQuestInfo state)
    {
        Process = state.process;
        Flag = state.flag;
    }

    public void SetBattlepassQuestInfo(SCActivityBattlepassQuestUpdate progress) => Process = progress.process;
}
