using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Engine;

namespace Tessaroon.Screen;

/// <summary>A window and its graphics device, hidden at first. MonoGame makes both; the loop and the events are ours.</summary>
internal sealed class NativeWindow : IDisposable
{
    private const int SmallestWidth = 180, SmallestHeight = 320;

    /// <summary>What the title bar and a little air take of the monitor's height.</summary>
    private const int Surround = 80;

    private readonly Game game;
    private readonly bool fitsMonitor;
    private Sdl.Box lastBounds;

    /// <param name="size">Without it: upright, and as high as the monitor allows.</param>
    /// <exception cref="NoSuitableGraphicsDeviceException">There is no screen, or no OpenGL on it.</exception>
    public NativeWindow((int Width, int Height)? size = null)
    {
        // The game tells fingers from the mouse, and the click that wakes the window counts as a click.
        Sdl.SetHint("SDL_TOUCH_MOUSE_EVENTS", "0");
        Sdl.SetHint("SDL_MOUSE_FOCUS_CLICKTHROUGH", "1");
        Sdl.SetHint("SDL_IME_SUPPORT_EXTENDED_TEXT", "1");
        Sdl.SetHint("SDL_IME_SHOW_UI", "1");

        // MonoGame also starts the gamepads, which the game does not use. Windows can wait a minute there for the names of some USB devices.
        foreach (var driver in new[] { "JOYSTICK_HIDAPI", "JOYSTICK_RAWINPUT", "JOYSTICK_WGI", "DIRECTINPUT_ENABLED", "XINPUT_ENABLED" })
            Sdl.SetHint($"SDL_{driver}", "0");

        // Otherwise Windows enlarges the finished picture on a scaled screen, which blurs it.
        Sdl.SetHint("SDL_WINDOWS_DPI_AWARENESS", "permonitorv2");
        Sdl.ComeForward();
        game = new() { IsMouseVisible = true };
        if (!Sdl.HasScreen)
        {
            game.Dispose();
            throw new NoSuitableGraphicsDeviceException("There is no screen.");
        }

        game.Window.Title = "Tessaroon";
        game.Window.AllowUserResizing = true;

        fitsMonitor = size is null;
        var (width, height) = size ?? SizeForMonitor(0);
        IGraphicsDeviceManager graphics = new GraphicsDeviceManager(game)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = width,
            PreferredBackBufferHeight = height,
            PreferredDepthStencilFormat = DepthFormat.None,

            // On a Mac, each frame would wait for a sign of the screen, without end while that sleeps. The loop has a pace of its own.
            SynchronizeWithVerticalRetrace = !OperatingSystem.IsMacOS(),
        };
        try
        {
            graphics.CreateDevice();
        }
        catch (Exception exception)
        {
            // Where the driver lacks a function, MonoGame only meets a null reference.
            throw new NoSuitableGraphicsDeviceException($"The graphics driver offers no OpenGL 2.1. {Sdl.LastError}", exception);
        }

        Sdl.SetWindowSize(game.Window.Handle, width, height);
        Sdl.SetWindowMinimumSize(game.Window.Handle, Math.Min(width, SmallestWidth), Math.Min(height, SmallestHeight));
    }

    public GraphicsDevice Device => game.GraphicsDevice;

    /// <summary>MonoGame forbids it for as long as the game runs.</summary>
    public static void LetMonitorSleep(bool maySleep)
    {
        if (maySleep == (Sdl.IsScreenSaverEnabled() != 0)) return;
        if (maySleep) Sdl.EnableScreenSaver();
        else Sdl.DisableScreenSaver();
    }

    public Letterbox Measure()
    {
        Sdl.GetWindowSize(game.Window.Handle, out var width, out var height);
        return new(width, height);
    }

    /// <summary>On a smaller monitor than before, the lower part with the dock would be out of sight.</summary>
    public void FitMonitor()
    {
        var monitor = Sdl.GetWindowDisplay(game.Window.Handle);
        if (!fitsMonitor || Sdl.GetDisplayUsableBounds(monitor, out var bounds) != 0 || bounds == lastBounds) return;

        // A window that fills the screen stays as it is. Of a Mac's full screen, the library knows only the size.
        var window = Measure();
        if (window.Width >= bounds.Width) return;
        lastBounds = bounds;
        if (window.Height <= bounds.Height) return;
        var (width, height) = SizeForMonitor(monitor);
        Sdl.SetWindowSize(game.Window.Handle, width, height);

        // In the middle of the monitor, counted with the title bar, which takes about half of the surround.
        var top = bounds.Y + (bounds.Height - height + Surround / 2) / 2;
        Sdl.SetWindowPosition(game.Window.Handle, bounds.X + (bounds.Width - width) / 2, top);
    }

    public unsafe void SetIcon(Sprite picture)
    {
        if (OperatingSystem.IsWindows())
        {
            WindowsIcon.TakeFromProgram(game.Window.Handle);
            return;
        }

        fixed (byte* rgba = PictureCodec.Decode(picture.Name, picture.EncodePng()))
        {
            var surface = Sdl.CreateSurface(rgba, picture.PixelWidth, picture.PixelHeight, 32, picture.PixelWidth * 4, Sdl.RgbaBytes);
            Sdl.SetWindowIcon(game.Window.Handle, surface);
            Sdl.FreeSurface(surface);
        }
    }

    public void Show()
    {
        Sdl.SetWindowPosition(game.Window.Handle, Sdl.Centred, Sdl.Centred);
        Sdl.ShowWindow(game.Window.Handle);
    }

    public void Dispose()
    {
        // A software driver that still has something to draw when its context goes can wait for its own threads for ever, and already
        // a new device has. Presenting a frame waits until everything is drawn. Nobody needs to see that frame.
        Sdl.HideWindow(game.Window.Handle);
        Device.Clear(Color.Black);
        Device.Present();
        game.Dispose();
    }

    /// <summary>A whole number of ninths and sixteenths, so that the game fills the window to the pixel.</summary>
    private static (int Width, int Height) SizeForMonitor(int monitor)
    {
        var room = Sdl.GetDisplayUsableBounds(monitor, out var bounds) == 0
            ? Math.Min(bounds.Height - Surround, bounds.Width * 16 / 9)
            : Units.DesignHeight / 2;
        var step = Math.Clamp(room, SmallestHeight, Units.DesignHeight) / 16;
        return (step * 9, step * 16);
    }
}
