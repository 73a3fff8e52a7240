/*
 * Drives the small display below one fighter. The constructor binds the scene objects and sets the
 * starting health while the display is still invisible; the Show methods then change single parts
 * when the fight does, and Animate must be called every frame to swing the count. Heroes and foes
 * share this code, and the parts that a hero lacks are null.
 */
namespace Tessaroon.Client;

/// <summary>Under a fighter: health and lasting effects, and a sleepwalker's element and moves until it strikes.</summary>
internal sealed class Gauge
{
    [Child("Health")] private readonly Slider health = null!;
    [Child("Lastings")] private readonly SceneObject[] lastings = null!;

    // Only a foe has these two.
    [Child("Sign/Element", Optional = true)] private readonly Image? element = null;
    [Child("Count/Text", Optional = true)] private readonly Text? count = null;

    private readonly CanvasGroup group;
    private readonly int fullHealth;
    private bool isAboutToStrike;

    public Gauge(SceneObject root, Fighter fighter, Vector2 feet)
    {
        root.Bind(this);
        root.Transform.LocalPosition = feet - new Vector2(0, 20);
        element?.Sprite = FightKit.SignOf(fighter.Card.Element);
        group = root.Get<CanvasGroup>()!;
        // Invisible until IsShown is set to true.
        group.Alpha = 0;
        fullHealth = fighter.Card.Health;
        health.Value = Share(fighter.StartHealth, fullHealth);
    }

    public bool IsShown
    {
        set
        {
            // Drops a fade that still waits, so that a sleeper who is shown and hidden in the same
            // moment ends up hidden.
            Tweens.Kill(group);
            group.FadeTo(value ? 1 : 0, 0.25f).After(0.25f);
        }
    }

    /// <summary>The last point of health still shows as a sliver.</summary>
    public static float Share(int health, int full) => health == 0 ? 0 : Math.Max(0.04f, health / (float)full);

    public void ShowHealth(int points) => health.Glide(Share(points, fullHealth));

    public void ShowCount(int moves)
    {
        if (count is null) return;
        // At 1 the sign swings and is gold, at 0 it is gold but still, and from 2 on it is white
        // and still.
        isAboutToStrike = moves == 1;
        count.Value = $"{moves}";
        count.Transform.Parent!.Bump(1.5f);
        count.Colour = moves <= 1 ? FightKit.Gold : Colour.White;
    }

    public void ShowLastings(int[] impacts)
    {
        foreach (var icon in lastings)
        {
            var isNew = !icon.Active;
            // The name of each icon object must be the number of its impact, or the parsing
            // throws.
            icon.Active = impacts.Contains(int.Parse(icon.Name));
            // Only an icon that was hidden before bumps, so repeated calls with the same impacts
            // stay quiet.
            if (isNew && icon.Active) icon.Transform.Bump(2.4f, 0.4f);
        }
    }

    public void Animate()
    {
        // Swings up to 12 degrees either way on unscaled time, and writes 0 otherwise, so that the
        // sign hangs straight again.
        if (count is not null) count.Transform.Parent!.Rotation = isAboutToStrike ? 12 * MathF.Sin(Time.Unscaled * 12) : 0;
    }

    public void Destroy() => group.SceneObject.Destroy();
}
