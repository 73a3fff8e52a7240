namespace Tessaroon.Client;

/// <summary>The stage and who stands on it: heroes on the left, the present wave on the right.</summary>
internal sealed class Arena
{
    /// <summary>The row of <see cref="ConfBattleMap"/> for a fight that names none.</summary>
    public const int PlainField = 2;

    // Where feet stand, from the upper left corner. The first hero stands in front.
    private static readonly Vector2[] HeroSpots = [new(456, 648), new(300, 508), new(306, 780), new(112, 508), new(112, 780)];
    private static readonly Vector2[][] FoeSpots =
    [
        [new(820, 730)],
        [new(740, 620), new(930, 766)],
        [new(736, 650), new(950, 496), new(950, 766)],
    ];

    // With a big one in the wave; it takes the last spot.
    private static readonly Vector2[][] EscortSpots =
    [
        [new(800, 766)],
        [new(660, 766), new(866, 680)],
        [new(690, 510), new(690, 766), new(900, 680)],
    ];

    [Child("Low/Arena")] private readonly Transform root = null!;
    [Child("Low/Arena/Stage")] private readonly Image stage = null!;
    [Child("Low/Arena/Depth/Fighters/Fighter")] private readonly SceneObject fighterBlank = null!;
    [Child("Low/Arena/Gauges/HeroGauge")] private readonly SceneObject heroGauge = null!;
    [Child("Low/Arena/Gauges/FoeGauge")] private readonly SceneObject foeGauge = null!;

    private readonly Dictionary<Fighter, FighterView> views = [];
    private readonly Fight fight;
    private readonly Action<Fighter> tapped;

    public Arena(SceneObject field, Fight fight, Action<Fighter> tapped)
    {
        field.Bind(this);
        this.fight = fight;
        this.tapped = tapped;
        var map = ConfBattleMap.Get(fight.Start.Battlefield) ?? ConfBattleMap.Get(PlainField);
        stage.Sprite = map is null ? null : AssetManager.Instance.LoadSpriteItem(map.missionBg, "Stage");

        // A little larger than the screen, so that no edge shows when it shakes.
        stage.Transform.Scale = new(1.03f * field.Transform.Width / stage.Transform.Width);

        // Later waves are loaded now, when a pause does not show.
        foreach (var card in fight.Start.Waves.SelectMany(wave => wave)) FighterView.Load(card);
    }

    /// <summary>Whether all who come first could be drawn whole now.</summary>
    public bool IsReadyToShow
    {
        get
        {
            var ready = true;
            foreach (var fighter in fight.Heroes.Concat(fight.Foes)) ready &= FighterView.Load(fighter.Card)?.TryPlace() != false;
            return ready;
        }
    }

    /// <summary>Nobody is in the middle of a leap.</summary>
    public bool IsCalm => views.Values.All(view => !view.IsAway);

    public FighterView this[Fighter fighter] => views[fighter];

    public void EnterHeroes()
    {
        foreach (var hero in fight.Heroes) Enter(hero, HeroSpots[Math.Clamp(hero.Place, 1, HeroSpots.Length) - 1], heroGauge);
    }

    public void EnterFoes(IReadOnlyList<Fighter> foes)
    {
        foreach (var old in views.Keys.Where(fighter => !fighter.IsHero).ToList())
        {
            views[old].Vanish();
            views.Remove(old);
        }

        if (foes.Count == 0) return;
        var spots = (foes.Any(IsBig) ? EscortSpots : FoeSpots)[foes.Count - 1];
        foreach (var (foe, spot) in foes.OrderBy(IsBig).Zip(spots)) Enter(foe, spot, foeGauge).Gauge.ShowCount(foe.Count);

        static bool IsBig(Fighter foe) => foe.Card.Looks is { IsBoss: true } or { Size: > 100 };
    }

    public void Aim(Fighter? target)
    {
        foreach (var (fighter, view) in views) view.IsAimedAt = fighter == target;
    }

    public void Cheer()
    {
        foreach (var hero in fight.Heroes.Where(hero => hero.IsAwake)) views[hero].Cheer();
    }

    public void Shake(float strength)
    {
        Tweens.Kill(root);
        Tweens.Value(root, 1f, 0f, 0.25f, left =>
            root.AnchoredPosition = new Vector2(MathF.Sin(left * 22), 0.5f * MathF.Sin(left * 15)) * left * strength);
    }

    public void Animate()
    {
        foreach (var view in views.Values) view.Animate();
    }

    private FighterView Enter(Fighter fighter, Vector2 spot, SceneObject gaugeBlank)
    {
        var name = $"{(fighter.IsHero ? "Hero" : "Foe")}{fighter.Place}";
        var home = spot with { Y = -spot.Y };
        var gauge = new Gauge(Copy(gaugeBlank), fighter, home);
        return views[fighter] = new(Copy(fighterBlank), fighter, gauge, home, () => tapped(fighter));

        SceneObject Copy(SceneObject blank)
        {
            var copy = blank.Copy(blank.Transform.Parent);
            copy.Name = name;
            copy.Active = true;
            return copy;
        }
    }
}
