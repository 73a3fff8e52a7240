namespace Tessaroon.Engine;

/// <summary>What all figures of one kind share: bones, slots and moves. engine/figures/README.md describes its text.</summary>
public sealed class FigureData
{
    private readonly FigureMove[] moves;

    internal FigureData(string name, FigureBone[] bones, FigureSlot[] slots, FigureMove[] moves, float[] restPose) =>
        (Name, Bones, Slots, this.moves, RestPose) = (name, bones, slots, moves, restPose);

    public string Name { get; }
    public IReadOnlyList<FigureMove> Moves => moves;

    /// <summary>Parents before their children.</summary>
    internal FigureBone[] Bones { get; }

    /// <summary>The hindmost first.</summary>
    internal FigureSlot[] Slots { get; }

    /// <summary>A pose is one row of numbers; each bone and slot knows where its own begin.</summary>
    internal float[] RestPose { get; }

    /// <param name="findSprite">Null for a picture that is missing, which is logged and left out.</param>
    /// <exception cref="FormatException">The text has a mistake; the message begins with the file and the line.</exception>
    public static FigureData Parse(string text, string fileName, Func<string, Sprite?> findSprite) =>
        new FigureReader(fileName, findSprite).Read(text);

    /// <summary>Has its pictures decoded in the background.</summary>
    /// <returns>Whether all of them are.</returns>
    public bool Prepare()
    {
        var ready = true;
        foreach (var slot in Slots)
        {
            foreach (var picture in slot.Pictures)
            {
                picture.Sprite?.Prepare();
                ready &= picture.Sprite is not { IsReady: false };
            }
        }

        return ready;
    }

    /// <summary>
    /// The same for one that is about to appear: what it shows at rest also joins the atlas, as far as this frame has time for that.
    /// </summary>
    /// <returns>Whether nothing is left to wait for.</returns>
    public bool TryPlace()
    {
        var ready = Prepare();
        foreach (var slot in Slots) ready &= slot.PictureIn(RestPose)?.Sprite?.TryPlace() != false;
        return ready;
    }

    public FigureMove? FindMove(string name)
    {
        foreach (var move in moves)
            if (move.Name == name) return move;
        return null;
    }

    public override string ToString() => Name;
}
