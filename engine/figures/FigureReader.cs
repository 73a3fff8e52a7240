/*
 * Turns the text of a figure into a FigureData in one pass. Read strips each line and hands its
 * words to ReadLine, whose patterns choose the method that adds to the lists. Lines for pictures,
 * points, triangles, keys and cues carry no owner's name for the slot, mesh or move they extend:
 * they go to the latest one, so the order of lines matters. Bones and slots also append their
 * numbers to one shared row, and the index where these begin is what curves later write to. The
 * lists and the line counter are never reset, so a reader serves for one text.
 */
namespace Tessaroon.Engine;

/// <summary>Reads the text of a figure, line by line. A name can be used once its line has been read.</summary>
internal sealed class FigureReader(string fileName, Func<string, Sprite?> findSprite)
{
    /// <summary>
    /// FigureMesh.Draw puts two spans with an entry per point on the stack, so this also bounds how
    /// much of it a mesh takes.
    /// </summary>
    private const int MostMeshPoints = 1024;

    private readonly List<FigureBone> bones = [];
    private readonly List<FigureSlot> slots = [];
    private readonly List<FigureMove> moves = [];
    /// <summary>
    /// Grows by five numbers per bone and two per slot, in the order of the lines: a bone, a slot
    /// and another bone begin at 0, 5 and 7.
    /// </summary>
    private readonly List<float> rest = [];
    /// <summary>
    /// Runs parallel to the bones, with the same indices; AddPoint needs it to bind points to them.
    /// </summary>
    private readonly List<Matrix3x2> restPlaces = [];
    private int lineNumber;

    private FigureSlot Slot => slots.LastOrDefault() ?? throw new FormatException("This belongs below a slot");
    private FigureMove Move => moves.LastOrDefault() ?? throw new FormatException("This belongs below a move");
    /// <summary>
    /// A stiff picture has no mesh, so a point below one is refused even if an earlier picture of
    /// the slot is a mesh.
    /// </summary>
    private FigureMesh Mesh => Slot.Pictures.LastOrDefault()?.Mesh ?? throw new FormatException("This belongs below a mesh");

    public FigureData Read(string text)
    {
        foreach (var line in text.Split('\n'))
        {
            lineNumber++;
            try
            {
                // Splitting at any white space also drops the carriage return of a Windows line
                // end. A line with only a remark becomes an empty array, which ReadLine passes
                // over.
                ReadLine(line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries));
            }
            catch (FormatException mistake)
            {
                // The methods below throw without a location; it is added here, once for all of
                // them.
                throw new FormatException($"{fileName}:{lineNumber}: {mistake.Message}");
            }
        }

        if (bones.Count == 0) throw new FormatException($"{fileName}:1: A figure needs a bone");
        return new(Path.GetFileNameWithoutExtension(fileName), [.. bones], [.. slots], [.. moves], [.. rest]);
    }

    private static int IndexOf<T>(List<T> all, Func<T, string> nameOf, string name, string kind) =>
        all.FindIndex(each => nameOf(each) == name) is >= 0 and var index
            ? index
            : throw new FormatException($"There is no {kind} '{name}'");

    /// <summary>
    /// Hands the name back so that it can be checked while the new entry is being built, before
    /// that entry is in the list itself.
    /// </summary>
    private static string Fresh(string name, IEnumerable<string> taken) =>
        taken.Contains(name) ? throw new FormatException($"'{name}' is there twice") : name;

    private static Vector2 Pair(string x, string y) => new(Numbers.One(x), Numbers.One(y));

    private int BoneNamed(string name) => IndexOf(bones, bone => bone.Name, name, "bone");

    private FigureSlot SlotNamed(string name) => slots[IndexOf(slots, slot => slot.Name, name, "slot")];

    private void ReadLine(string[] words)
    {
        switch (words)
        {
            case []: break;
            case ["bone", var name, .. var settings]: AddBone(name, settings); break;
            case ["slot", var name, "on", var bone]: AddSlot(name, bone); break;
            case ["picture" or "mesh", var name]: AddPicture(name, default, words[0] == "mesh"); break;
            case ["picture" or "mesh", var name, "at", var x, var y]: AddPicture(name, Pair(x, y), words[0] == "mesh"); break;
            case ["point", var x, var y, .. var weights]: AddPoint(Pair(x, y), weights); break;
            case ["triangles", .. var corners]: AddTriangles(corners); break;
            case ["move", var name, var seconds]: AddMove(name, seconds, loops: false); break;
            case ["move", var name, var seconds, "loops"]: AddMove(name, seconds, loops: true); break;
            case ["cue", var name, "at", var time]: AddCue(name, Numbers.One(time)); break;
            case ["alpha", var slot, .. var keys]: Move.Curves.Add((SlotNamed(slot).Alpha, Curve.Parse(string.Join(' ', keys)))); break;
            case ["show", var slot, .. var keys]: AddShowing(SlotNamed(slot), string.Join(' ', keys)); break;
            // Comes after the fixed words. The word's index in FigureBone.Numbers is the offset
            // from the bone's start: for "turn" and a bone that starts at 7, the curve drives
            // number 9.
            case [var number, var bone, .. var keys] when Array.IndexOf(FigureBone.Numbers, number) is >= 0 and var offset:
                Move.Curves.Add((bones[BoneNamed(bone)].Start + offset, Curve.Parse(string.Join(' ', keys))));
                break;
            default: throw new FormatException($"'{string.Join(' ', words)}' is no line of a figure");
        }
    }

    private void AddBone(string name, ReadOnlySpan<string> settings)
    {
        // Only bones already read can be found as a parent, so parents precede their children and
        // no circle can arise. FigurePose.Update relies on that order.
        var parent = -1;
        var at = Vector2.Zero;
        var turn = 0f;
        var scale = Vector2.One;
        while (!settings.IsEmpty)
        {
            switch (settings)
            {
                case ["in", var other, ..]: parent = BoneNamed(other); break;
                case ["at", var x, var y, ..]: at = Pair(x, y); break;
                case ["turn", var degrees, ..]: turn = Numbers.One(degrees); break;
                case ["scale", var x, var y, ..]: scale = Pair(x, y); break;
                default: throw new FormatException($"A bone has no setting '{string.Join(' ', settings)}'");
            }

            // Skips the keyword with its values, two for "at" and "scale", otherwise one. Settings
            // may thus come in any order, and a repeated one replaces the earlier.
            settings = settings[(settings[0] is "at" or "scale" ? 3 : 2)..];
        }

        // The start is the row's length before the numbers are added, and Place reads those
        // numbers, so these three steps must keep their order.
        bones.Add(new(Fresh(name, bones.Select(bone => bone.Name)), parent, rest.Count));
        rest.AddRange(at.X, at.Y, turn, scale.X, scale.Y);
        restPlaces.Add(bones[^1].Place([.. rest], [.. restPlaces]));
    }

    private void AddSlot(string name, string bone)
    {
        slots.Add(new(Fresh(name, slots.Select(slot => slot.Name)), BoneNamed(bone), rest.Count));
        // Opaque, and -1 for no picture, which holds until a picture is added.
        rest.AddRange(1, -1);
    }

    private void AddPicture(string name, Vector2 at, bool bends)
    {
        // With any picture at all, the slot shows its first one at rest.
        rest[Slot.Shown] = 0;
        var sprite = findSprite(name);
        if (sprite is null) EngineLog.Error($"{fileName}:{lineNumber}: There is no picture '{name}'");
        var box = sprite?.Rect ?? default;
        // A missing sprite still takes its entry, so "show" lines can name it and the indices of
        // later pictures stay right.
        Slot.Pictures.Add(new(name, sprite, new(box.Min + at, box.Max + at), bends ? new() : null));
    }

    private void AddPoint(Vector2 point, string[] weights)
    {
        var mesh = Mesh;
        var box = Slot.Pictures[^1].Box;
        if (weights.Length % 2 != 0) throw new FormatException("Each bone of a point needs a weight");
        if (mesh.Shares.Count == MostMeshPoints) throw new FormatException($"A mesh has at most {MostMeshPoints} points");
        (int Bone, float Weight)[] pulls = weights.Length == 0
            ? [(Slot.Bone, 1)]
            : [.. weights.Chunk(2).Select(pair => (BoneNamed(pair[0]), Numbers.One(pair[1])))];
        // Weights count relative to their sum: 1 and 3 become 0.25 and 0.75.
        var total = pulls.Sum(pull => pull.Weight);
        if (total <= 0) throw new FormatException("The weights of a point must add up to more than 0");

        foreach (var (bone, weight) in pulls)
        {
            if (!Matrix3x2.Invert(restPlaces[bone], out var intoBone))
                throw new FormatException($"'{bones[bone].Name}' has no size at rest");
            // The point is given in the space of the slot's bone; the product leads from there to
            // the figure and on into the pulling bone, all at rest. In the rest pose every pull
            // therefore yields the same spot. The point's index is the count of shares, so its
            // share may only be added after this loop.
            mesh.Pulls.Add((mesh.Shares.Count, bone, Vector2.Transform(point, restPlaces[Slot.Bone] * intoBone), weight / total));
        }

        // In a box from (-10, 0) with size (20, 40), the point (0, 10) has the shares (0.5, 0.25).
        mesh.Shares.Add((point - box.Min) / box.Size);
    }

    private void AddTriangles(string[] corners)
    {
        if (corners.Length % 3 != 0) throw new FormatException("A triangle has three corners");
        foreach (var corner in corners)
        {
            // Corners count from 0 and can only name points of this mesh that stand above the
            // line.
            Mesh.Corners.Add(int.TryParse(corner, out var point) && point >= 0 && point < Mesh.Shares.Count
                ? point
                : throw new FormatException($"There is no point {corner}"));
        }
    }

    private void AddMove(string name, string length, bool loops)
    {
        var seconds = Numbers.One(length);
        // A looping track takes its position modulo the length, which must not be 0.
        if (seconds <= 0) throw new FormatException("A move takes more than 0 seconds");
        moves.Add(new(Fresh(name, moves.Select(move => move.Name)), seconds, loops));
    }

    /// <summary>
    /// A cue right at the end is allowed, as Figure raises cues without an upper limit when a move
    /// ends.
    /// </summary>
    private void AddCue(string name, float time) =>
        Move.Cues.Add(time >= 0 && time <= Move.Seconds
            ? (time, name)
            : throw new FormatException($"The cue '{name}' lies outside its move"));

    private void AddShowing(FigureSlot slot, string keys)
    {
        // Keys hold indices into the slot's pictures, so these must be read before the line that
        // shows them.
        var shown = KeyText.Read<float>(keys, name =>
            name == "none" ? -1 : IndexOf(slot.Pictures, picture => picture.Name, name, "picture"));
        // An index between two pictures would mean nothing, so each key's own ease gives way to
        // the jump.
        Move.Curves.Add((slot.Shown, new Curve([.. shown.Select(key => key with { Ease = Ease.Jump })])));
    }
}
