/*
 * Follows the player's level and what hangs on it: the table row, the experience needed, the medal
 * level and the bag sizes. SetLevel stores the level and derives the row and maximum from it,
 * while LevelUp comes after it to refresh the energy maximum and tell listeners. LevelRow looks at
 * Level at each read, so whatever uses it must run after the level is set.
 */
namespace Tessaroon.Client;

public sealed partial class PlayerModel
{
    private const int InviteLevel = 5;
    private const int IntroducerReward = 2;

    public int Level { get; private set; }
    public ConfHuman? ConfHuman { get; private set; }

    /// <summary>Counts within the level, up to <see cref="MaxExp"/>.</summary>
    public int Exp { get; private set; }

    public int MaxExp { get; private set; }
    /// <summary>
    /// At the highest level there is no next row, so the current row's value is given instead.
    /// </summary>
    public int NextMaxExp => (ConfHuman.Get(Level + 1) ?? LevelRow).exp;

    /// <summary>A new level has arrived and no window has shown it yet.</summary>
    public bool IsLevelUp { get; set; }

    public int MedalNum { get; private set; }
    public int MedalLevel { get; private set; }
    public int BuyHeroBagAmount { get; private set; }
    public int MaxHeroBagNum { get; private set; }
    public int BuyExpBagAmount { get; private set; }
    public int MaxExpBagNum { get; set; }

    // A server may be ahead of the tables; its player then goes on with the highest level that they know.
    private ConfHuman LevelRow => ConfHuman.Get(Level) ?? ConfHuman.array.LastOrDefault() ?? new();

    public void SetConfHuman(ConfHuman? row) => ConfHuman = row;
    public void SetExp(int value) => Exp = value;
    public void SetMaxExp(int value) => MaxExp = value;

    public void SetLevel(int level)
    {
        // Must come first, because LevelRow below finds its row by this value.
        Level = level;
        NotificationManager.Instance.Notify(ApplicationCMD.CheckMainUIFunctionBtnOpen);
        if (ConfHuman.Get(level) is null) Log.Error($"ConfHuman has no level {level}; its last row is used");
        SetConfHuman(LevelRow);
        SetMaxExp(LevelRow.exp);
        // Only the exact levels 5 and 10 are reported, as 430006 and 430008; a jump from 4 to 6
        // reports neither.
        if (level is InviteLevel or 10)
            DataCollectionManager.Instance.LoadInviteCollection(level == InviteLevel ? 430006 : 430008, "", "", "");
        // Asks for level 5 or more, so a jump past 5 still queues the reward. The queue check
        // keeps a repeated SetLevel from adding a second message while one waits.
        if (level >= InviteLevel && InviteModel.Instance is { introducer: >= 1, introducerRewardIndex: 0 }
            && !MessageQueueManager.Instance.IsContainKey(MessageQueueType.Invite))
        {
            MessageQueueManager.Instance.AddMessage(MessageQueueType.Invite, false, [IntroducerReward]);
        }
    }

    public void LevelUp()
    {
        // Done before the event, so that its listeners already read the new maximum.
        RefreshPveEnergyMax();
        Raise(onLevelUp);
    }

    public void SetMedal(int medals)
    {
        MedalNum = medals;
        MedalLevel = CommonUtil.CalculateMedalLv(medals);
    }

    public void SetHeroBagAmount(int bought)
    {
        BuyHeroBagAmount = bought;
        MaxHeroBagNum = BagSize(bought);
    }

    public void SetExpBagAmount(int bought)
    {
        BuyExpBagAmount = bought;
        MaxExpBagNum = BagSize(bought);
    }

    private int BagSize(int bought)
    {
        // Below 1 nothing was bought and only the level's own room counts; a count past the table
        // takes the last row. The row's figure is added once, not summed over earlier rows: a base
        // of 50 and a total of 20 give 70. The result is not recalculated when the level changes
        // later.
        var purchase = bought < 1 ? null : ConfHeroBag.Get(bought) ?? ConfHeroBag.array.LastOrDefault();
        return LevelRow.Maxherocap + (purchase?.expandingTotal ?? 0);
    }
}
