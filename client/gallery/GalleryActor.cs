namespace Tessaroon.Client;

/// <summary>A tap makes the figure on or below this object go on to its next move.</summary>
public sealed class GalleryActor : Component, IClickReceiver
{
    private static readonly string[] Repertoire = ["idle", "sit", "walk", "peck", "fly", "attack", "hit", "cheer"];

    private Figure figure = null!;
    private string[] moves = [];
    private int current;

    /// <summary>Names the move.</summary>
    public Text? Caption { get; set; }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (moves.Length == 0) return;
        current = (current + 1) % moves.Length;
        figure.Play(moves[current], loops: true);
        Caption?.Value = moves[current];
    }

    protected override void OnStart()
    {
        figure = SceneObject.GetBelow<Figure>()!;
        moves = [.. Repertoire.Where(move => figure.Data?.FindMove(move) is not null)];
        if (moves.Length == 0) return;
        current = Math.Max(0, Array.IndexOf(moves, figure.StartWith));
        Caption?.Value = moves[current];

        // A crowd that breathes in step looks like a machine.
        figure.Play(moves[current], from: Transform.SiblingIndex * 0.37f % 1);
    }
}
