using System.Collections;
using static Tessaroon.Client.FightKit;

namespace Tessaroon.Client;

/// <summary>Leads one fight on the screen: takes the next input from the player or from Auto, plays it, and has its film shown.</summary>
public sealed partial class FightDirector(Fight fight) : Component
{
    private const float SecondsUntilHint = 5, AutoThinks = 0.12f, SecondsOfEnding = 1.3f;

    [Child("Low")] private readonly SceneObject low = null!;
    [Child("Low/Effects")] private readonly SceneObject effectPlace = null!;
    [Child("Low/Board")] private readonly SceneObject boardPlace = null!;
    [Child("Low/Team")] private readonly SceneObject teamPlace = null!;
    [Child("Low/Items")] private readonly SceneObject itemPlace = null!;
    [Child("Paused")] private readonly SceneObject pausePlace = null!;

    // What the player does while a film still runs is played as soon as it is over.
    private readonly Queue<FightInput> wishes = [];

    private BoardView board = null!;
    private Arena arena = null!;
    private TeamRow team = null!;
    private ItemRow items = null!;
    private FightTop top = null!;
    private FightSwitches switches = null!;
    private PausePanel pause = null!;
    private FightFilm film = null!;
    private float beganAt;
    private bool wasAuto;

    public Fight Fight => fight;

    /// <summary>Whether it is the player's move, and nothing is being shown.</summary>
    public bool TakesInput { get; private set; }

    /// <summary>There is something to read above the arena.</summary>
    public bool ShowsNote => top.ShowsNote;

    /// <summary>The end has been shown, or the player has left.</summary>
    public bool HasEnded { get; private set; }

    /// <summary>All that the first frame of the fight shows could be drawn now.</summary>
    internal bool IsReadyToShow => AssetPictures.AreReadyToShow(SceneObject) & arena.IsReadyToShow;

    private static BattleManager Manager => BattleManager.Instance;

    private int Milliseconds => (int)((Time.Unscaled - beganAt) * 1000);

    private bool PlaysAuto => switches.IsAuto && !Manager.IsGuided;

    /// <summary>Marks a cell of the board, for whoever points at it.</summary>
    public SceneObject CellAt(int cell) => board.CellAt(cell);

    /// <summary>A fight that is decided goes on to its result.</summary>
    public void TogglePause() => pause.IsOpen = !pause.IsOpen && !HasEnded && !fight.IsOver && !Manager.IsGuided;

    /// <summary>Hands the fight in as it stands; one that is not over counts as left.</summary>
    public void End()
    {
        if (HasEnded) return;
        HasEnded = true;
        StopAllRoutines();
        SetTurn(isPlayers: false);
        top.ShowTurn(null, Gold);
        pause.IsOpen = false;
        SoundManager.Instance.StopMusic();
        BattleServerModel.Instance.Finish(Milliseconds);
    }

    protected override void OnAwake()
    {
        var effects = new MatchEffectManager(effectPlace);
        board = new(boardPlace, fight.Board.ToArray(), effects);
        arena = new(SceneObject, fight, OnFighterTapped);
        team = new(teamPlace, fight, OnHeroTapped);
        items = new(itemPlace, fight, OnItemTapped);
        top = new(SceneObject, fight.Start, TogglePause);
        switches = new(low);
        pause = new(pausePlace, fight.Start.Type, End);
        film = new(this, board, arena, team, items, top, effects);
        board.Touch.Pressed += OnCellPressed;
        board.Touch.Tapped += OnCellTapped;
        board.Touch.Dragged += WishSwap;
    }

    protected override void OnStart()
    {
        beganAt = Time.Unscaled;
        SoundManager.Instance.PlayMusic((int)FightSound.Music);
        StartRoutine(Run());

        // Plays the fight once on another thread while the board is dealt, so that the first move need not wait for the compiler.
        MainThread.Work(this, "A trial of the fight", () => AutoPlayer.PlayToEnd(new(fight.Start)), _ => { });
    }

    protected override void OnFrame()
    {
        BattleServerModel.Instance.Ping();
        if (!BattleServerModel.Instance.IsLocal && FightEnding.Of((int)fight.Start.Type).IsPointless) End();
        var speed = switches.IsFast && !HasEnded ? 2 : 1;
        Time.Scale = pause.IsOpen ? 0 : speed;

        // Who hands over to Auto no longer wants to choose a hero for an item. One who chooses while it plays gets a few seconds.
        if (switches.IsAuto && !wasAuto) ChooseItem(0);

        // What Auto has begun may run on for seconds. The sleepwalkers' turn has words of its own.
        if (wasAuto && !switches.IsAuto && !board.IsShaded) SetTurn(TakesInput);
        wasAuto = switches.IsAuto;

        // These two go by the unscaled clock, which a pause does not stop.
        if (pause.IsOpen) return;
        arena.Animate();
        team.Animate();
    }

    protected override void OnDisable() => Time.Scale = 1;

    private IEnumerator Run()
    {
        yield return film.ShowOpening();
        TakesInput = true;
        Manager.OnBegan(fight);
        while (!fight.IsOver)
        {
            yield return AwaitWish();
            var input = wishes.Dequeue();

            // Who was tapped during the film may have nobody left to help. Auto would wish for the same again.
            if (input.Type == FightInputType.Skill && !PlaysAuto && !fight.IsSkillUseful(fight.HeroAt(input.First)!)) continue;
            List<Happening> happenings = [];
            if (!fight.Play(input, Milliseconds, happenings)) continue;
            SetTurn(isPlayers: false);

            // Should the game end now: an item is used up, and the damage to a titan or in a war counts.
            if (fight.IsOver || input.Type == FightInputType.Item || fight.Start.Type is BattleType.Titan or BattleType.War)
                BattleServerModel.Instance.Keep(Milliseconds);
            LevelAnalytics.OnPlayed(fight, happenings);
            Manager.OnPlayed(input);
            yield return film.Show(happenings);
        }

        ChooseItem(0);
        board.Chosen = null;
        film.ShowEnding();
        yield return Wait.UnscaledSeconds(SecondsOfEnding);
        End();
    }

    private IEnumerator AwaitWish()
    {
        // Who has been tapped during the film is not offered again before his turn comes.
        if (wishes.Count == 0) team.ShowReadiness();
        for (var waited = 0f; wishes.Count == 0; waited += Time.UnscaledDelta)
        {
            SetTurn(isPlayers: true);
            if (pause.IsOpen || (items.Chosen != 0 && !PlaysAuto) || board.Touch.IsHeld || !board.IsResting)
            {
                waited = 0;
            }
            else if (PlaysAuto && waited >= (items.Chosen == 0 ? AutoThinks / Time.Scale : SecondsUntilHint))
            {
                ChooseItem(0);
                Wish(AutoPlayer.Next(fight));
            }
            else if (waited >= SecondsUntilHint && !Manager.IsGuided)
            {
                var move = AutoPlayer.BestMove(fight);
                board.Hint(move, fight.Board.LinesAfterSwap(move.First, move.Second));
                waited = SecondsUntilHint / 2;
            }

            yield return Wait.NextFrame;
        }
    }

    private void SetTurn(bool isPlayers)
    {
        TakesInput = isPlayers;
        board.IsLit = isPlayers && !PlaysAuto;
        if (PlaysAuto) top.ShowTurn("fight_auto_plays", Green);
        else top.ShowTurn(isPlayers ? "fight_your_move" : null, Gold);
    }
}
