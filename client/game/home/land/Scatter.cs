namespace Tessaroon.Client;

/// <summary>Strews pictures over an area, by chance and always alike, clear of streets, water and plots.</summary>
public abstract class Scatter : Graphic
{
    private const float KitScale = 0.7f;

    /// <summary>From the foot of a tree to the ground that its crown hides.</summary>
    private static readonly Vector2 Crown = new(0, 0.5f);

    public Course Within = null!;

    /// <summary>One that is named twice comes twice as often.</summary>
    public Sprite[] Sprites = [];

    /// <summary>From one possible place to the next, on the lattice.</summary>
    public float Spacing = 0.5f;

    public float Chance = 1;
    public FloatRange Growth = new(0.8f, 1.15f);

    /// <summary>Groups of what is kept clear: courses by <see cref="Margin"/>, other children by their width.</summary>
    public Transform[] Avoids = [];

    public float Margin = 0.26f;

    /// <summary>How far from the outline of its own area the first one lies.</summary>
    public float Inset;

    protected IEnumerable<(Sprite Sprite, Vector2 Position, float Scale)> Strew()
    {
        var obstacles = Avoids.SelectMany(group => group.Children.ToArray()).ToLookup(each => each.SceneObject.Get<Course>() is not null);
        var courses = obstacles[true].Select(each => each.SceneObject.Get<Course>()!).ToArray();
        var rooms = obstacles[false].Select(each => (Lattice.FromMap(each.LocalPosition), RoomOf(each))).ToArray();
        var bounds = Within.Bounds;
        var chance = new Random(Name.Sum(letter => letter));
        for (var row = 0; row * Spacing < bounds.Height; row++)
        {
            for (var column = row % 2 / 2f; column * Spacing < bounds.Width; column++)
            {
                var place = bounds.Min + new Vector2(column + 0.55f * chance.NextSingle(), row + 0.55f * chance.NextSingle()) * Spacing;
                if (chance.NextSingle() > Chance || !Within.Encloses(place) || !IsClear(place, courses, rooms)) continue;
                var growth = float.Lerp(Growth.Min, Growth.Max, chance.NextSingle());
                yield return (Sprites[chance.Next(Sprites.Length)], Lattice.ToMap(place), KitScale * growth);
            }
        }
    }

    private static float Steps(Vector2 from, Vector2 to) => Vector2.Sum(Vector2.Abs(to - from));

    /// <summary>How far it reaches east plus north, with some air around it.</summary>
    private static float RoomOf(Transform obstacle) => 0.25f + obstacle.Width * obstacle.Scale.X / 380;

    private bool IsClear(Vector2 place, Course[] courses, (Vector2 Middle, float Room)[] rooms)
    {
        foreach (var (middle, room) in rooms)
            if (Math.Min(Steps(place, middle), Steps(place + Crown, middle) + 0.15f) < room) return false;
        foreach (var course in courses)
            if (course.Covers(place, Margin)) return false;
        return Inset == 0 || !Within.Passes(place, Inset);
    }
}
