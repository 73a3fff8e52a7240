namespace Tessaroon.Server;

/// <summary>The daily tarot: the player chooses six rewards, the day's gems earn keys, and each key draws one of the rewards.</summary>
internal sealed class TarotFeature : IFeature
{
    private const int KeysFromGems = 2;
    private const int Refused = (int)AnswerCode.Refused;

    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, Introduce);
        on.Grow(LoginStage.Rest, Introduce);
        on.Deed<BuildingFinished>((player, deed) =>
        {
            if (deed is { BuildingType: BuildingIds.CityHall, Level: TarotTerms.HallLevel }) Introduce(player);
        });
        on.Midnight(Introduce);
        on.Deed<Counted>(CountGems);
        on.Request<CSActivityTarotSelectPool>(Choose, refused: _ => new SCActivityTarotSelectPool { ret = Refused });
        on.Request<CSActivityTarotStart>(Shuffle, refused: _ => new SCActivityTarotStart { ret = Refused });
        on.Request<CSActivityTarotOpen>(Turn, refused: _ => new SCActivityTarotOpen { ret = Refused });
    }

    private static void Introduce(Player player)
    {
        if (player.Get<City>().Hall.sn < TarotTerms.HallLevel) return;

        var spread = Spread.Of(player);
        spread.IsOffered = true;
        player.Push(new SCActivityTarotInit
        {
            tarot = spread.Describe(), tarotConf = RulesOf(spread.Round), selectSns = spread.Cards.Count == 0 ? [.. spread.Choice] : [],
        });
    }

    private static DActivityTarotConf RulesOf(int round)
    {
        var keys = TarotPools.KeyPrices;
        return new DActivityTarotConf
        {
            sn = round,
            tarotSn = 1,
            startTime = Calendar.StartOf(round * TarotPools.DaysOfARound),
            endTime = Calendar.StartOf((round + 1) * TarotPools.DaysOfARound),
            flopCount = keys.Count,
            totalGear = keys.Count,
            poolConfs = TarotPools.Of(round),
            flopConf = { new() { flopType = KeysFromGems, flopCount = keys.Count } },
            diamondTaskConf =
                [.. keys.Select((gems, index) => new DActiveDiamondTaskConf { taskSn = index + 1, taskType = KeysFromGems, count = gems })],
        };
    }

    private static void Report(Player player, Spread spread) => player.Push(new SCActivityTarotUpdate { tarot = spread.Describe() });

    /// <summary>Also before the tarot is offered, so that the day on which the City Hall opens it counts whole.</summary>
    private static void CountGems(Player player, Counted deed)
    {
        if (deed.Condition != ConditionIds.GainGems) return;

        var spread = Spread.Of(player);
        spread.GemsGained += deed.Amount;
        if (spread.IsOffered) Report(player, spread);
    }

    private static void Choose(Player player, CSActivityTarotSelectPool request)
    {
        var spread = Spread.Of(player);
        Refusal.Unless(spread is { IsOffered: true, Cards.Count: 0 });
        var pools = TarotPools.Of(spread.Round);
        var choice = request.selectSns;
        var fillsEachPool = pools.All(pool => pool.items.Count(item => choice.Contains(item.sn)) == pool.selectCount);
        Refusal.Unless(fillsEachPool && choice.Count == pools.Sum(pool => pool.selectCount), MissionRefusals.BadChoice);
        spread.Choice = [.. choice];
        spread.Cards = [.. new int[choice.Count]];
        Report(player, spread);
        player.Push(new SCActivityTarotSelectPool { ret = 0 });
    }

    private static void Shuffle(Player player, CSActivityTarotStart request)
    {
        var spread = Spread.Of(player);
        Refusal.Unless(spread is { Cards.Count: > 0, IsShuffled: false });
        spread.IsShuffled = true;
        Report(player, spread);
        player.Push(new SCActivityTarotStart { ret = 0 });
    }

    private static void Turn(Player player, CSActivityTarotOpen request)
    {
        var spread = Spread.Of(player);
        Refusal.Unless(spread.IsShuffled);
        Refusal.Unless(spread.Keys > 0, MissionRefusals.NoKey);
        var drawn = Draw(spread, player.Dice);
        var closed = Enumerable.Range(0, spread.Cards.Count).Where(each => spread.Cards[each] == 0).ToList();
        var place = closed[player.Dice.Next(closed.Count)];
        spread.Cards[place] = drawn.sn;
        var answer = new SCActivityTarotOpen { ret = 0, openSn = drawn.sn, pos = place + 1 };
        answer.dropInfo.AddRange(player.Grant([new(drawn.bonusType, drawn.bonusSn, drawn.bonusAmount)], RewardSource.Tarot));
        Report(player, spread);
        player.Push(answer);
    }

    private static DActivityTarotRewardPoolItemConf Draw(Spread spread, Random dice)
    {
        var left = TarotPools.Of(spread.Round).SelectMany(pool => pool.items)
            .Where(item => spread.Choice.Contains(item.sn) && !spread.Cards.Contains(item.sn));
        return dice.Draw([.. left], item => item.weight);
    }
}
