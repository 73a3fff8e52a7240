using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Engine;

namespace Tessaroon.Screen;

/// <summary>Shows the running host in a window: steps its frames, draws them, plays its sounds and feeds it the devices.</summary>
public sealed class GameScreen : IDisposable
{
    /// <summary>A paused game has one frame a second, and must still notice at once that it is wanted again.</summary>
    private const int LongestSleep = 20;

    /// <summary>Seconds after which the window opens whatever it has to show.</summary>
    private const double LongestOutOfSight = 3;

    /// <summary>A driver that takes longer than a frame at sixty a second is doing the drawing in software.</summary>
    private const double SlowDrawing = 1 / 50.0;

    private readonly Host host;
    private readonly NativeWindow window;
    private readonly Renderer renderer;
    private readonly InputDevices devices;
    private readonly FrameLimiter limiter = new();
    private readonly Stopwatch clock = new();
    private SoundDevice? sound;
    private Letterbox letterbox;
    private double lastFrame, lastDrawn, drawingTook;

    /// <summary>Must be made before the host's first frame, so that it receives every picture.</summary>
    /// <param name="size">Of the window in real pixels; without it, what fits the monitor.</param>
    public GameScreen(Host host, (int Width, int Height)? size = null)
    {
        this.host = host;
        window = new(size);
        renderer = new(window.Device);
        devices = new();
        Clipboard.Connect(Sdl.ReadClipboard, text => Sdl.SetClipboardText(text));
        Measure();
    }

    public GraphicsDevice Device => window.Device;

    /// <summary>Of the latest frame.</summary>
    public int DrawCalls { get; private set; }

    /// <summary>What the driver took for the latest frame before presenting it. <see cref="Host.WorkSeconds"/> leaves that out.</summary>
    public float DrawSeconds { get; private set; }

    /// <summary>The part of <see cref="Host.WorkSeconds"/> that the driver took for new pictures and texts.</summary>
    public float UploadSeconds { get; private set; }

    /// <inheritdoc cref="Renderer.TextureBytes"/>
    public long TextureBytes => renderer.TextureBytes;

    public bool IsShown { get; private set; }

    public void SetIcon(Sprite picture) => window.SetIcon(picture);

    /// <summary>Opens the window and runs until the game or the player quits.</summary>
    /// <param name="until">Asked after each frame unless the game is paused; true ends the run until it is called again.</param>
    /// <param name="showsWhen">Until it is true, frames are drawn out of sight: the window never opens on an empty one.</param>
    public void Run(Func<bool>? until = null, Func<bool>? showsWhen = null)
    {
        sound ??= new();
        clock.Start();
        while (!host.WantsToQuit)
        {
            TakeEvents();
            var now = clock.Elapsed.TotalSeconds;
            if (limiter.Remaining(now, host.TargetFrameRate) is > 0 and var wait)
            {
                Thread.Sleep(Math.Clamp((int)(wait * 1000), 1, LongestSleep));
                continue;
            }

            var uploaded = renderer.Uploading;
            var isDrawn = !host.IsLoading || IsTimeToDraw(now);
            host.Step((float)(now - lastFrame), isDrawn);
            UploadSeconds = (float)(renderer.Uploading - uploaded).TotalSeconds;
            lastFrame = now;
            devices.FollowFocus(letterbox);
            NativeWindow.LetMonitorSleep(!host.KeepsScreenOn || host.IsPaused);
            sound.Update(host.IsPaused);
            FrameworkDispatcher.Update();
            if (host.IsPaused) continue;
            host.WorkSeconds = (float)(clock.Elapsed.TotalSeconds - now);
            if (isDrawn && !Atlas.HoldsBack()) Draw(opens: !IsShown && (now > LongestOutOfSight || showsWhen?.Invoke() != false));
            if (until?.Invoke() == true) return;
        }
    }

    /// <summary>The latest frame as a PNG file, with the real pixels that its texts were made for.</summary>
    public byte[] Screenshot()
    {
        var size = System.Numerics.Vector2.Round(Display.Size * Display.PixelsPerUnit);
        return PictureCodec.EncodePng((int)size.X, (int)size.Y, renderer.Capture(Painter.Frame, new((int)size.X, (int)size.Y)));
    }

    /// <summary>The latest frame in small, as RGBA bytes: enough to tell whether there was something to see.</summary>
    public byte[] Thumbnail(int width, int height) => renderer.Capture(Painter.Frame, new(width, height));

    public void Dispose()
    {
        sound?.Dispose();
        renderer.Dispose();
        window.Dispose();
    }

    /// <summary>Leaves a loading game at least half of the time.</summary>
    private bool IsTimeToDraw(double now) => drawingTook < SlowDrawing || now - lastDrawn >= drawingTook;

    /// <param name="opens">The window opens between drawing and presenting, since the first frame takes the driver longest.</param>
    /// <exception cref="IOException">Drawing has failed. A game that shows nothing must not go on as if it did.</exception>
    private void Draw(bool opens)
    {
        try
        {
            var start = clock.Elapsed.TotalSeconds;
            DrawCalls = renderer.Draw(Painter.Frame, letterbox);
            DrawSeconds = (float)(clock.Elapsed.TotalSeconds - start);
            if (opens) window.Show();
            IsShown |= opens;
            window.Device.Present();
            lastDrawn = clock.Elapsed.TotalSeconds;
            drawingTook = lastDrawn - start;
        }
        catch (Exception exception)
        {
            EngineLog.Exception("Drawing", exception);
            throw new IOException($"The game cannot be drawn: {exception.Message}", exception);
        }
    }

    private void Measure()
    {
        letterbox = window.Measure();
        Display.PixelsPerUnit = letterbox.PixelsPerUnit;
    }

    private unsafe void TakeEvents()
    {
        SdlEvent next;
        while (Sdl.PollEvent(&next) != 0)
        {
            if (next.Type == SdlEventType.Quit) host.Quit();
            else if (next.Type == SdlEventType.LowMemory) host.ReportLowMemory();
            else if (next.Type == SdlEventType.Window) Follow(next.WindowChange);
            else devices.Take(&next, letterbox);
        }
    }

    private void Follow(SdlWindowChange change)
    {
        if (change is SdlWindowChange.Minimised or SdlWindowChange.Maximised or SdlWindowChange.Restored)
            host.SetPaused(change == SdlWindowChange.Minimised);
        if (change is SdlWindowChange.FocusGained or SdlWindowChange.FocusLost) host.SetFocus(change == SdlWindowChange.FocusGained);
        if (change == SdlWindowChange.FocusLost) devices.LetGo();

        // The pointer is back as soon as the window has been dragged. Until then, some systems refuse another size.
        if (change == SdlWindowChange.PointerCame) window.FitMonitor();
        if (!host.IsPaused) Measure();
    }
}
