/*
 * Holds the amounts of the resources and answers for them and their limits, by name or by number.
 * UpDateTokNum is the way in that stores and announces; the plain setters suit a caller that sets
 * several and announces by other means. Nothing cuts an amount to its limit, so a store can be
 * overfull. Limits are the game's starting value plus the room in the player's buildings.
 */
namespace Tessaroon.Client;

public sealed partial class PlayerModel
{
    /// <summary>
    /// Stands for an endless store, 2,147,483,647, though the amounts are long and may exceed it.
    /// </summary>
    private const long NoLimit = int.MaxValue;
    /// <summary>
    /// The numbers by which HomeModel is asked for room; they match kinds 2, 3 and 4 in
    /// GetResourceNumber.
    /// </summary>
    private const int FoodSn = 2, IronSn = 3, PeopleSn = 4;

    public long Gem { get; private set; }
    public long Food { get; private set; }

    /// <summary>Iron.</summary>
    public long Mineral { get; private set; }

    public long PeopleNum { get; private set; }
    public long Serum { get; private set; }
    public long Ore { get; private set; }

    // The limits go through the player's buildings at every read.
    public long Max_Food => GameConstants.INIT_FOOD_LIMIT.Value + HomeModel.Instance.RoomFor(FoodSn);
    public long Max_Mineral => GameConstants.INIT_IRON_LIMIT.Value + HomeModel.Instance.RoomFor(IronSn);
    public long Max_PeopleNum => GameConstants.INIT_PEOPLE_LIMIT.Value + HomeModel.Instance.RoomFor(PeopleSn);
    /// <summary>
    /// At or above the limit is full, which also covers an amount that has gone past it.
    /// </summary>
    public bool IsFoodMax => Food >= Max_Food;
    public bool IsMineralMax => Mineral >= Max_Mineral;
    public bool IsPeopleMax => PeopleNum >= Max_PeopleNum;

    public void SetGem(long value) => Gem = value;
    public void SetFood(long value) => Food = value;
    public void SetMineral(long value) => Mineral = value;
    public void SetRecruitNum(long value) => PeopleNum = value;
    public void SetSerum(long value) => Serum = value;
    public void SetOreNum(long value) => Ore = value;

    /// <summary>
    /// Stores an amount under one of the <see cref="TokenNames"/> and tells the counters, which the plain setters do not.
    /// </summary>
    public void UpDateTokNum(string name, long amount)
    {
        // For the counters that are int: 3,000,000,000 becomes 2,147,483,647 and does not wrap to
        // a negative number. The long resources take the amount uncut.
        var small = int.CreateSaturating(amount);
        // A name without a case stores nothing, yet the counters are still told. Qorb is among
        // these, since its balance comes as text through SetQorb.
        switch (name)
        {
            case TokenNames.Gem: SetGem(amount); break;
            case TokenNames.Food: SetFood(amount); break;
            case TokenNames.Mineral: SetMineral(amount); break;
            case TokenNames.Recruit: SetRecruitNum(amount); break;
            case TokenNames.Serum: SetSerum(amount); break;
            case TokenNames.Ore: SetOreNum(amount); break;
            case TokenNames.Exp: SetExp(small); break;
            case TokenNames.PveEnergy: SetPveEnergy(small); break;
            case TokenNames.RaidEnergy: SetRaidEnergy(small); break;
            case TokenNames.BossEnergy: SetBossEnergy(small); break;
            case TokenNames.BabylonTower: SetBTEnergy(small); break;
        }

        AnnounceTokens();
    }

    /// <summary>
    /// Null, an unknown name, Exp and Qorb give 0, which cannot be told from an empty store.
    /// </summary>
    public long GetTokForString(string? name) => name switch
    {
        TokenNames.Gem => Gem,
        TokenNames.Food => Food,
        TokenNames.Mineral => Mineral,
        TokenNames.Recruit => PeopleNum,
        TokenNames.Serum => Serum,
        TokenNames.Ore => Ore,
        TokenNames.PveEnergy => PveEnergy,
        TokenNames.RaidEnergy => RaidEnergy,
        TokenNames.BossEnergy => BossEnergy,
        TokenNames.BabylonTower => BTEnergy,
        _ => 0,
    };

    /// <param name="sn">A key of <see cref="ConfGameResource"/>.</param>
    public long GetTokForInt(int sn) => GetTokForString(ConfGameResource.Get(sn)?.resType);

    /// <summary>
    /// Recruit falls to 0 here although it has a limit; StoreLimit gives that one.
    /// </summary>
    public long GetTokMax(string? name) => name switch
    {
        TokenNames.Food => Max_Food,
        TokenNames.Mineral => Max_Mineral,
        TokenNames.Ore => NoLimit,
        TokenNames.PveEnergy => Max_PveEnergy,
        TokenNames.RaidEnergy => Max_RaidEnergy,
        TokenNames.BossEnergy => Max_BossEnergy,
        _ => 0,
    };

    /// <summary>What the player's stores or houses hold of a resource; 0 where there is no limit.</summary>
    public long StoreLimit(string? name) => name switch
    {
        TokenNames.Recruit => Max_PeopleNum,
        TokenNames.Ore => 0,
        _ => GetTokMax(name),
    };

    /// <summary>
    /// Kinds run from 1 to 4, and any other gives 0.
    /// </summary>
    public long GetResourceNumber(int kind) => kind switch { 1 => Gem, 2 => Food, 3 => Mineral, 4 => PeopleNum, _ => 0 };

    /// <summary>
    /// Gems are endless here, whereas GetTokMax answers 0 for them.
    /// </summary>
    public long GetMaxResourceNumber(int kind) => kind switch { 1 => NoLimit, 2 => Max_Food, 3 => Max_Mineral, 4 => Max_PeopleNum, _ => 0 };

    /// <summary>
    /// Two audiences: those subscribed to OnTokenChange and those that listen for the command. The
    /// amount must be stored before the call.
    /// </summary>
    private void AnnounceTokens()
    {
        Raise(onTokenChange);
        NotificationManager.Instance.Notify(ApplicationCMD.REFRESH_TOKEN);
    }
}
