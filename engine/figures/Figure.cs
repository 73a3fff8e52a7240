namespace Tessaroon.Engine;

/// <summary>Shows a figure with its origin on the object's pivot, and plays its moves on numbered tracks.</summary>
public sealed class Figure : Graphic, INamesThings
{
    private const float Slack = 1e-5f;
    private const int Never = int.MinValue;

    private readonly List<FigureTrack> tracks = [];
    private FigurePose? pose;
    private bool stale;
    private int seenInFrame = Never;

    /// <summary>With the track and the name of a cue that its move has passed.</summary>
    public event Action<FigureTrack, string>? Cued;

    /// <summary>A move has reached its end; one that loops does so in every round.</summary>
    public event Action<FigureTrack>? MoveEnded;

    /// <summary>Other data begins anew, with <see cref="StartWith"/>.</summary>
    public FigureData? Data
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            pose = null;
            stale = true;
            seenInFrame = Never;
            foreach (var track in tracks) track.Start(null, false, null, 0);
            if (IsRunning) OnEnable();
        }
    }

    /// <summary>The move that plays until another is asked for. Without it, the figure's first move does.</summary>
    public string? StartWith { get; set; }

    /// <summary>The seconds over which one move fades into the next.</summary>
    public float Mix { get; set; } = 0.15f;

    public float Speed { get; set => field = Math.Max(value, 0); } = 1;
    public bool Unscaled { get; set; }

    /// <summary>Holds the pose. A move that is started meanwhile shows its first frame.</summary>
    public bool Frozen { get; set; }

    /// <summary>Whether the player has just seen it, in this frame or the last.</summary>
    private bool IsSeen => seenInFrame >= Time.FrameCount - 1;

    private FigurePose? Pose
    {
        get
        {
            if (Data is null) return null;
            pose ??= new(Data);
            if (stale) pose.Update(tracks);
            stale = false;
            return pose;
        }
    }

    public FigureTrack Track(int number)
    {
        while (tracks.Count <= number) tracks.Add(new());
        return tracks[number];
    }

    /// <param name="loops">Without it, as the move has it.</param>
    /// <param name="then">The move to go on with at the end.</param>
    /// <param name="from">Seconds into the move, so that a crowd does not breathe in step.</param>
    /// <returns>False, with a line in the log and nothing changed, when the figure does not know a move.</returns>
    public bool Play(string move, bool? loops = null, int track = 0, string? then = null, float from = 0)
    {
        var first = Data?.FindMove(move);
        var next = then is null ? null : Data?.FindMove(then);
        if (first is null || (then is not null && next is null))
        {
            EngineLog.Error($"{this} ({Data}) has no move '{(first is null ? move : then)}'");
            return false;
        }

        Start(Track(track), first, next is null && (loops ?? first.Loops), next, from);
        return true;
    }

    /// <summary>Empties a track, which gives its bones back to the lower ones.</summary>
    public void Stop(int track = 0) => Start(Track(track), null, false, null, 0);

    /// <summary>Where a bone stands at this moment, in the object's own space; null if there is none of that name.</summary>
    public Vector2? PositionOf(string bone)
    {
        for (var i = 0; i < Data?.Bones.Length; i++)
            if (Data.Bones[i].Name == bone) return Pose!.Places[i].Translation;
        return null;
    }

    /// <summary>Goes by the boxes of its pictures as they stand, not by the object's rectangle.</summary>
    public override bool Hits(Vector2 local) => Pose is { } shown && Data!.Slots.Any(slot => slot.PictureIn(shown.Numbers) is { } picture
        && Matrix3x2.Invert(shown.Places[slot.Bone], out var intoBone) && picture.Box.Contains(Vector2.Transform(local, intoBone)));

    public override void Draw(Brush brush)
    {
        if (Pose is not { } shown || !IsOnScreen(shown, brush) || !(IsSeen || IsWhole(shown))) return;
        seenInFrame = Time.FrameCount;
        foreach (var slot in Data!.Slots)
        {
            if (slot.PictureIn(shown.Numbers) is not { Sprite: { } sprite } picture || shown.Numbers[slot.Alpha] <= 0) continue;
            var colour = Colour.White.WithAlpha(shown.Numbers[slot.Alpha]);
            brush.Place(picture.Mesh is null ? shown.Places[slot.Bone] : Matrix3x2.Identity);
            if (picture.Mesh is { } mesh) mesh.Draw(brush, sprite, shown.Places, colour);
            else brush.Quad(sprite, picture.Box, colour);
        }
    }

    void INamesThings.CheckNames(SceneObject owner)
    {
        if (StartWith is not { } name || Data is null || Data.Moves.Any(move => move.Name == name)) return;
        StartWith = null;
        throw ContentError.Unknown("move", name, Data.Moves.Select(move => move.Name));
    }

    protected override void OnEnable()
    {
        seenInFrame = Never;
        Data?.Prepare();
        if (Track(0).Move is null && Data is { Moves: [var first, ..] }) Play(StartWith ?? first.Name);
    }

    protected override void OnFrame()
    {
        if (Frozen) return;
        var seconds = (Unscaled ? Time.UnscaledDelta : Time.Delta) * Speed;
        stale |= pose is { IsMixing: true };
        pose?.Advance(seconds);
        for (var i = 0; i < tracks.Count; i++) Advance(tracks[i], seconds);
    }

    private bool IsOnScreen(FigurePose shown, Brush brush)
    {
        foreach (var slot in Data!.Slots)
        {
            if (slot.PictureIn(shown.Numbers) is not { } picture) continue;
            brush.Place(shown.Places[slot.Bone]);
            if (brush.Sees(picture.Box)) return true;
        }

        return false;
    }

    /// <summary>
    /// It appears whole, not limb by limb as its pictures are decoded and join the atlas. Those that only other poses show can come later.
    /// </summary>
    private bool IsWhole(FigurePose shown)
    {
        var isWhole = true;
        foreach (var slot in Data!.Slots) isWhole &= slot.PictureIn(shown.Numbers)?.Sprite?.TryPlace() != false;
        if (!isWhole) Atlas.NoteAbsent();
        return isWhole;
    }

    private void Start(FigureTrack track, FigureMove? move, bool loops, FigureMove? next, float from)
    {
        var before = Pose;
        track.Start(move, loops, next, from);

        // There is nothing to fade from in a pose that nobody has seen.
        before?.MixInto(tracks, IsSeen && !Frozen ? Mix : 0);
        stale = true;
    }

    private void Advance(FigureTrack track, float seconds)
    {
        if (track is not { Move: { } move, HasEnded: false }) return;
        var from = track.Position;
        var to = track.Position + seconds;
        var starts = track.Starts;
        var ends = to >= move.Seconds - Slack;
        track.HasEnded = ends && !track.Loops;
        var last = track.Loops ? Math.Max(to - move.Seconds, 0) % move.Seconds : move.Seconds;
        track.Position = ends ? last : to;
        stale = true;

        RaiseCues(from, ends ? float.PositiveInfinity : to);
        if (!ends || track.Starts != starts) return;
        MoveEnded.Raise(track);
        if (track.Starts != starts) return;
        if (track.Loops) RaiseCues(0, track.Position);
        else if (track.Next is { } next) Start(track, next, next.Loops, null, 0);

        void RaiseCues(float since, float until)
        {
            foreach (var (time, name) in move.Cues)
                if (time >= since && time < until && track.Starts == starts) Cued.Raise(track, name);
        }
    }
}
