using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>A picture. It can be made on any thread, joins the atlas when it is first drawn and leaves it when it is disposed.</summary>
public sealed class Sprite : IDisposable
{
    /// <summary>How much larger than its own size a picture is shown at most: the city at its closest zoom.</summary>
    private const float UsualEnlargement = 1.6f;

    private const int SmallestHalved = 256;

    /// <summary>About two seconds, in which a player may well come back to what was on the screen.</summary>
    private const int FramesRemembered = 120;

    private readonly byte[]? encoded;
    private Lazy<PaddedPixels?>? pixels;
    private AtlasPlace? place;
    private bool isPreparing, isMoving, isForAtlasOnly;
    private int drawnInFrame = int.MinValue, wantedInFrame = int.MinValue;
    private Farewell? farewell;
    private Rect? drawnRect;
    private string? file;
    private WeakReference<Sprite>? self;

    private Sprite(string name, int width, int height, float density, Vector2? pivot, Edges edges, byte[]? encoded = null)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(density);
        Name = name;
        PixelWidth = width;
        PixelHeight = height;
        Density = density;
        this.encoded = encoded;
        Size = new Vector2(width, height) / density;
        Pivot = pivot ?? new(0.5f);
        Edges = edges;
        HasEdges = edges != default;
    }

    public string Name { get; }
    public int PixelWidth { get; }
    public int PixelHeight { get; }

    /// <summary>Pixels of the picture to one canvas unit.</summary>
    public float Density { get; }

    /// <summary>In canvas units.</summary>
    public Vector2 Size { get; }

    /// <summary>Shares of the picture with y up: the point that it stands on or turns around.</summary>
    public Vector2 Pivot { get; }

    /// <summary>The margins that do not stretch, in canvas units.</summary>
    public Edges Edges { get; }

    /// <summary>The picture at its own size, measured from its pivot.</summary>
    public Rect Rect => new(-Pivot * Size, Size - Pivot * Size);

    /// <summary><see cref="Rect"/> without the clear air around the drawing. The first call decodes the file.</summary>
    public Rect DrawnRect => drawnRect ??= MeasureDrawing();

    public bool IsMissing { get; private init; }
    public bool IsDisposed { get; private set; }

    /// <summary>Whether nothing is left to wait for: the picture would be drawn in this frame, or never.</summary>
    public bool IsReady => IsMissing || IsDisposed || place is { IsFreed: false } || pixels is { IsValueCreated: true };

    /// <summary>Whether it was drawn in this frame or the last.</summary>
    public bool IsShown => drawnInFrame >= Time.FrameCount - 1;

    /// <summary>Whether it has not been drawn for so long that its place can go to others.</summary>
    internal bool IsForgotten => Keepers == 0 && IsLongAgo(drawnInFrame) && IsLongAgo(wantedInFrame);

    /// <summary>How many covered views will show it again.</summary>
    internal int Keepers { get; set; }

    internal bool HasEdges { get; }

    /// <summary>From a PNG or JPEG file. Only its header is read now.</summary>
    /// <exception cref="InvalidDataException">The bytes are no picture, or one of an absurd size.</exception>
    public static Sprite FromEncoded(string name, byte[] bytes, float density = 1, Vector2? pivot = null, Edges edges = default)
    {
        var (width, height) = PictureCodec.Measure(name, bytes);
        return new(name, width, height, density, pivot, edges, bytes);
    }

    /// <summary>From premultiplied RGBA bytes, top row first. The calling thread copies them and makes smaller versions.</summary>
    public static Sprite FromPixels(
        string name, int width, int height, ReadOnlySpan<byte> rgba, float density = 1, Vector2? pivot = null, Edges edges = default) =>
        new(name, width, height, density, pivot, edges) { pixels = new(new PaddedPixels(width, height, rgba)) };

    /// <summary>For texts, made by the hundred: only the atlas keeps the pixels.</summary>
    internal static Sprite ForAtlasOnly(string name, int width, int height, ReadOnlySpan<byte> rgba, float density) =>
        new(name, width, height, density, null, default)
        {
            pixels = new(new PaddedPixels(width, height, rgba, isBrief: true)),
            isForAtlasOnly = true,
        };

    /// <summary>
    /// Stands for a picture that was not found. It draws nothing, or with <see cref="Painter.ShowsMissing"/> a labelled box.
    /// </summary>
    public static Sprite Missing(string name) =>
        new(name, MissingLabel.Side, MissingLabel.Side, 1, null, default) { IsMissing = true };

    /// <summary>Starts decoding on a worker thread, so that the picture is there when it is first drawn.</summary>
    public void Prepare()
    {
        wantedInFrame = Time.FrameCount;
        if (isPreparing || IsReady) return;
        isPreparing = true;
        Start(Decoding());

        // Apart, or its closure would be made also for a picture that is ready.
        void Start(Lazy<PaddedPixels?> decoding) => MainThread.Work(Atlas.Owner, Name, () => decoding.Value, static _ => { });
    }

    /// <summary>Returns when the picture is decoded, by this thread or by the worker that has begun it.</summary>
    public void PrepareNow()
    {
        if (!IsReady) _ = Decoding().Value;
    }

    /// <summary>Has it join the atlas before it is first drawn, as far as this frame has time for that.</summary>
    /// <returns>Whether nothing is left to wait for.</returns>
    public bool TryPlace()
    {
        Prepare();
        if (!IsReady) return false;
        if (encoded is null || IsDisposed || place is { IsFreed: false }) return true;
        if (!Atlas.MayPlaceMore()) return false;
        JoinAtlas();
        return true;
    }

    /// <summary>
    /// Frees its pixels unless it is on the screen. Unlike a disposed picture, it still serves whoever holds it:
    /// it is decoded again when drawn, and leaves the atlas for good once nobody holds it.
    /// </summary>
    public void Retire()
    {
        farewell ??= new(this);
        if (IsShown || Keepers > 0 || encoded is null) return;
        if (place is not null) Atlas.Free(place);
        place = null;
        pixels = null;
        isPreparing = false;
    }

    /// <exception cref="InvalidDataException">The picture is missing, broken or disposed.</exception>
    public byte[] EncodePng() =>
        PictureCodec.EncodePng(PixelWidth, PixelHeight, encoded is not null ? PictureCodec.Decode(Name, encoded)
            : pixels?.Value?.Unpadded() ?? throw new InvalidDataException($"The picture {Name} has no pixels"));

    public void Dispose()
    {
        IsDisposed = true;
        if (place is not null) Atlas.Free(place);
        place = null;
        if (isForAtlasOnly) pixels?.Value?.Free();
        pixels = null;
    }

    public override string ToString() => Name;

    internal bool LiesOn(TexturePage page) => place is { IsFreed: false } && place.Page == page;

    internal static bool IsLongAgo(int frame) => frame < Time.FrameCount - FramesRemembered;

    /// <summary>Whether it still has decoded pixels and may yet be drawn. If it has been forgotten, they are freed.</summary>
    internal bool KeepsPixels()
    {
        if (place is { IsFreed: false } || pixels is not { IsValueCreated: true, Value: { } ready }) return false;
        if (!IsForgotten) return true;
        ready.Free();
        pixels = null;
        isPreparing = false;
        return false;
    }

    /// <summary>Decodes it once more for a larger place or another page. Until then it stays where it is, so that nobody sees it move.</summary>
    internal void Move()
    {
        if (isMoving || encoded is null || place is not { IsFreed: false } from) return;
        isMoving = true;
        MainThread.Work(Atlas.Owner, Name, Decode, Arrive);

        void Arrive(PaddedPixels? decoded)
        {
            // When a window grows, a whole city comes at once.
            if (decoded is not null && place == from && !Atlas.MayPlaceMore())
            {
                MainThread.Post(Atlas.Owner, () => Arrive(decoded));
                return;
            }

            isMoving = false;
            if (decoded is null) return;
            if (place == from && (decoded.Width > from.Width ? Atlas.Add(decoded) : Atlas.Move(decoded, from.Page)) is { } goal)
            {
                Atlas.Free(from);
                place = goal;
                place.Picture = self;
            }

            decoded.Free();
        }
    }

    /// <summary>Damage behind the header shows only when the picture is decoded, and should name its file then.</summary>
    internal Sprite ReadFrom(string file)
    {
        this.file = file;
        return this;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal AtlasPlace? Locate()
    {
        drawnInFrame = Time.FrameCount;
        return place is { IsFreed: false } && !IsMissing ? place : JoinAtlas();
    }

    private AtlasPlace? JoinAtlas()
    {
        if (IsDisposed) return null;
        if (IsMissing && !Painter.ShowsMissing) return null;
        if (IsMissing) return place is { IsFreed: false } ? place : place = Atlas.Add(MissingLabel.Draw(Name));
        if (!IsReady && !Atlas.MayDecodeNow(PixelWidth * PixelHeight))
        {
            Atlas.NoteAbsent();
            Prepare();
            return null;
        }

        if (encoded is not null && !Atlas.MayPlaceMore())
        {
            Atlas.NoteAbsent();
            return null;
        }

        if (Decoding().Value is not { } ready) return null;
        place = Atlas.Add(ready, canMove: !isForAtlasOnly);
        if (encoded is null && !isForAtlasOnly) return place;
        if (encoded is not null) place.Picture = self ??= new(this);
        ready.Free();
        pixels = isForAtlasOnly ? new((PaddedPixels?)null) : null;
        isPreparing = false;
        return place;
    }

    private Rect MeasureDrawing()
    {
        if (encoded is null) return Rect;
        var rgba = MemoryMarshal.Cast<byte, uint>(PictureCodec.Decode(Name, encoded).AsSpan());
        var (min, max) = (new Vector2(PixelWidth, PixelHeight), Vector2.Zero);
        for (var y = 0; y < PixelHeight; y++)
        {
            var row = rgba.Slice((PixelHeight - 1 - y) * PixelWidth, PixelWidth);
            if (row.IndexOfAnyExcept(0u) is not (>= 0 and var first)) continue;
            min = Vector2.Min(min, new(first, y));
            max = Vector2.Max(max, new(row.LastIndexOfAnyExcept(0u) + 1, y + 1));
        }

        return max == Vector2.Zero ? Rect : new(Rect.Min + min / Density, Rect.Min + max / Density);
    }

    private Lazy<PaddedPixels?> Decoding() => pixels ??= new(Decode);

    private PaddedPixels? Decode()
    {
        try
        {
            // In a window of the usual half size, a large picture would fill the atlas with detail that is never seen.
            var whole = DecodedPictures.Get(file ?? Name, encoded!);
            var sharpUpTo = Density / 2 / UsualEnlargement;
            Atlas.Watch(self ??= new(this));
            return Math.Min(PixelWidth, PixelHeight) >= SmallestHalved && Display.PixelsPerUnit <= sharpUpTo
                ? whole.Halved(sharpUpTo) : whole;
        }
        catch (InvalidDataException exception)
        {
            EngineLog.Error(exception.Message);
            return null;
        }
    }

    /// <summary>A class of its own, so that the many pictures that are never retired need no finaliser.</summary>
    private sealed class Farewell(Sprite sprite)
    {
        ~Farewell() => sprite.Dispose();
    }
}
