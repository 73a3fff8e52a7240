using static Tessaroon.Rules.Happening;

namespace Tessaroon.Rules;

/// <summary>
/// Plays a fight, one input after the other, in whole numbers and without a clock. The screen shows what it answers, and the server runs
/// it again to check a result.
/// </summary>
public sealed partial class Fight
{
    private const int FirstCount = 2;

    private readonly FightDice foeDice;
    private readonly List<Fighter[]> waves = [];
    private readonly List<List<DBattleResultEvent>> events = [];
    private readonly SortedDictionary<int, int> itemsUsed = [];
    private readonly Fighter[] heroes;
    private List<Happening>? told;

    public Fight(FightStart start)
    {
        Start = start;
        Board = new(start.Seed, start.ColourWeights);
        foeDice = new(start.ServerSeed);
        heroes = [.. start.Heroes.OrderBy(card => card.Position).Select(card => new Fighter(card, isHero: true, card.Position))];
        foreach (var hero in heroes) hero.Charge = Math.Min(hero.Card.Mana, Percent(hero.Card.Mana, hero.Card.Bonuses.EarlyCharge));
        BeginWave();
        Settle();
    }

    public FightStart Start { get; }

    public Board Board { get; }

    public IReadOnlyList<Fighter> Heroes => heroes;

    /// <summary>The present wave, also those who lie or have left.</summary>
    public IReadOnlyList<Fighter> Foes => waves[^1];

    /// <summary>The waves that have walked in so far.</summary>
    public IReadOnlyList<IReadOnlyList<Fighter>> Waves => waves;

    /// <summary>The sleepwalker that the player has tapped.</summary>
    public Fighter? Target { get; private set; }

    public int Moves { get; private set; }

    public int HighestCombo { get; private set; }

    public bool IsOver { get; private set; }

    public bool IsWon { get; private set; }

    /// <summary>How many of each item were used.</summary>
    public IReadOnlyDictionary<int, int> ItemsUsed => itemsUsed;

    /// <summary>The health that all sleepwalkers together have lost.</summary>
    public long Damage => waves.SelectMany(wave => wave).Sum(foe => (long)foe.StartHealth - foe.Health);

    public int Stars => StarsFor(IsWon, heroes.Count(hero => !hero.IsAwake));

    internal IReadOnlyList<List<DBattleResultEvent>> EventsByWave => events;

    public static int StarsFor(bool isWon, int heroesAsleep) => isWon ? 3 - Math.Min(heroesAsleep, 2) : 0;

    public Fighter? HeroAt(int position) => Array.Find(heroes, hero => hero.Place == position);

    public int ItemsLeft(int item) =>
        Start.Items.Where(each => each.Sn == item).Sum(each => each.Count) - itemsUsed.GetValueOrDefault(item);

    /// <summary>Whether <see cref="Play"/> would take the input. Any numbers may be asked.</summary>
    public bool Allows(FightInput input) => !IsOver && input.Type switch
    {
        FightInputType.Swap => !Board.LinesAfterSwap(input.First, input.Second).IsEmpty,
        FightInputType.Tap => Cells.Exists(input.First) && Board.Specials.Has(input.First),
        FightInputType.Skill => HeroAt(input.First) is { IsReady: true } && (input.Second == 0 || AwakeFoeAt(input.Second) is not null),
        FightInputType.Item => ItemsLeft(input.First) > 0 && HeroAt(input.Second) is { } hero && Helps(SkillOfItem(input.First), hero),
        FightInputType.Target => input.First == 0 || AwakeFoeAt(input.First) is not null,
        _ => false,
    };

    /// <summary>Plays an input and all that follows from it. One that is not allowed changes nothing and is answered with false.</summary>
    /// <param name="milliseconds">When it was made; only written into the result.</param>
    /// <param name="happenings">Gets what happened, in order.</param>
    public bool Play(FightInput input, int milliseconds = 0, List<Happening>? happenings = null)
    {
        if (!Allows(input)) return false;
        told = happenings;
        Record(input, milliseconds);
        switch (input.Type)
        {
            case FightInputType.Swap:
                Board.Swap(input.First, input.Second);
                told?.Add(new Swapped(input.First, input.Second));
                Move(Board.ClearLines(Cells.Of(input.First) | Cells.Of(input.Second)));
                break;
            case FightInputType.Tap:
                Move(Board.SetOff(input.First));
                break;
            case FightInputType.Skill:
                CastSkill(HeroAt(input.First)!, AwakeFoeAt(input.Second));
                break;
            case FightInputType.Item:
                UseItem(input.First, HeroAt(input.Second)!);
                break;
            default:
                Target = AwakeFoeAt(input.First);
                break;
        }

        Settle();
        told = null;
        return true;
    }

    private static int Percent(long value, int percent) => (int)Math.Clamp(value * percent / 100, 0, int.MaxValue);

    private static bool AnyAwake(Fighter[] side) => Array.Exists(side, fighter => fighter.IsAwake);

    private Fighter? AwakeFoeAt(int place) => Array.Find(waves[^1], foe => foe.Place == place && foe.IsAwake);

    private void Record(FightInput input, int milliseconds)
    {
        // Of several targets in a row only the last has any effect and is kept, which limits the number of events.
        var ofWave = events[^1];
        var followsTarget = ofWave is [.., { eventType: (int)FightInputType.Target }];
        if (followsTarget && input.Type == FightInputType.Target) ofWave.RemoveAt(ofWave.Count - 1);
        ofWave.Add(input.ToEvent(Moves + 1, milliseconds));
    }

    private void Move(Clearing? clearing)
    {
        Moves++;
        for (var step = 1; clearing is not null; step++)
        {
            HighestCombo = Math.Max(HighestCombo, step);
            told?.Add(new Cleared(step, clearing));
            StrikeWith(clearing, step);
            clearing = Board.ClearLines(moved: default);
        }

        if (!Board.HasMove)
        {
            Board.Deal();
            told?.Add(new Dealt(Board.ToArray()));
        }

        FinishMove();
    }

    // Ends the fight or lets the next wave in, if it is time for that.
    private void Settle()
    {
        while (!AnyAwake(waves[^1]) && waves.Count < Start.Waves.Count) BeginWave();
        if (Target is { IsAwake: false }) Target = null;
        IsWon = AnyAwake(heroes) && !AnyAwake(waves[^1]);
        IsOver = IsWon || !AnyAwake(heroes) || Moves >= Start.MoveLimit;
    }

    private void BeginWave()
    {
        var cards = Start.Waves.ElementAtOrDefault(waves.Count) ?? [];
        waves.Add([.. cards.Select((card, index) => new Fighter(card, isHero: false, index + 1) { Count = FirstCount + index })]);
        events.Add([]);
        told?.Add(new WaveBegan(waves.Count, Foes));
        foreach (var foe in waves[^1]) told?.Add(new CountSet(foe, foe.Count));
    }
}
