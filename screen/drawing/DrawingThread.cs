using System.Diagnostics;
using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Engine;

namespace Tessaroon.Screen;

/// <summary>Does all that touches the graphics card on a thread of its own, so that the game works while the driver does.</summary>
/// <remarks>
/// Pixels, frames and errands go through one queue. A picture thus never takes its place in the atlas before the frames that showed
/// the one before it are drawn.
/// </remarks>
public sealed class DrawingThread : ITextureStore, IDisposable
{
    /// <summary>Fewer wait for the frame that shows them. More must not pile up, since a minimised game shows no frames.</summary>
    private const int PicturesWorthWaking = 32;

    private const int MillisecondsToEnd = 3000;

    private readonly Queue<Order> orders = new(1024);
    private readonly ManualResetEventSlim isDrawn = new(true, spinCount: 0);
    private readonly DrawList frame = new();
    private readonly NativeWindow window;
    private readonly Renderer renderer;
    private readonly Thread thread;
    private readonly Action drawFrame;
    private Letterbox letterbox;
    private volatile Exception? failure;
    private bool isEnding;

    /// <summary>Takes the window's device from the calling thread, and from then on keeps the pixels of the <see cref="Atlas"/>.</summary>
    /// <exception cref="NoSuitableGraphicsDeviceException">The driver does not let another thread draw.</exception>
    internal DrawingThread(NativeWindow window)
    {
        if (Atlas.Pages.Length > 0) throw new InvalidOperationException("The drawing thread must be there before the first picture");
        (this.window, renderer, drawFrame) = (window, new(window.Device), DrawFrame);
        window.LetGoOfDevice();
        thread = SideThread.Start("Drawing", Work);
        Ask(_ => window.TakeDevice());
        Atlas.Store = this;
    }

    /// <summary>Of the latest frame that was drawn.</summary>
    public int DrawCalls { get; private set; }

    /// <summary>What the latest frame took of this thread, up to the driver's Present.</summary>
    public float WorkSeconds { get; private set; }

    /// <summary>Stays false after <see cref="Dispose"/> if the driver has not let go. The window must then be left alone.</summary>
    public bool HasEnded { get; private set; }

    /// <summary>Hands over a copy of a frame. It waits until the last is drawn, so the game is one frame ahead at most.</summary>
    /// <exception cref="IOException">Drawing has failed. A game that shows nothing must not go on as if it did.</exception>
    public void Show(DrawList list, Letterbox place)
    {
        isDrawn.Wait();
        ThrowIfFailed();
        isDrawn.Reset();
        frame.CopyFrom(list);
        letterbox = place;
        Add(new(Errand: drawFrame));
    }

    /// <summary>True once the driver has all of the latest frame. It may still be presenting it.</summary>
    public bool WaitUntilDrawn(int milliseconds) => isDrawn.Wait(milliseconds);

    /// <summary>Draws into memory instead of the window: opaque RGBA bytes, top row first.</summary>
    public byte[] Capture(DrawList list, Letterbox size) => Ask(_ => renderer.Capture(list, size));

    /// <summary>Has the thread use the device after all that it has now, and waits. What that throws is thrown here.</summary>
    public T Ask<T>(Func<GraphicsDevice, T> errand)
    {
        var answer = new TaskCompletionSource<T>();
        Add(new(Errand: () =>
        {
            try
            {
                ThrowIfFailed();
                answer.SetResult(errand(window.Device));
            }
            catch (Exception exception)
            {
                answer.SetException(exception);
            }
        }));
        return answer.Task.GetAwaiter().GetResult();
    }

    public void Ask(Action<GraphicsDevice> errand) => Ask(device =>
    {
        errand(device);
        return true;
    });

    void ITextureStore.Write(TexturePage page, int x, int y, PaddedPixels pixels) => Add(new(page, x, y, pixels.Hold()));

    void ITextureStore.Release(TexturePage page) => Add(new(Errand: () => renderer.Textures.Release(page)));

    /// <summary>Gives the device back to the calling thread.</summary>
    public void Dispose()
    {
        Atlas.Store = null;
        Add(new(Errand: () =>
        {
            isEnding = true;
            window.LetGoOfDevice();
        }));
        HasEnded = thread.Join(MillisecondsToEnd);
        if (!HasEnded) return;
        window.TakeDevice();
        renderer.Dispose();
        isDrawn.Dispose();
    }

    private void ThrowIfFailed()
    {
        if (failure is { } cause) throw new IOException($"The game cannot be drawn: {cause.Message}", cause);
    }

    private void Add(in Order order)
    {
        lock (orders)
        {
            orders.Enqueue(order);

            if (order.Errand is not null || orders.Count >= PicturesWorthWaking) Monitor.Pulse(orders);
        }
    }

    private Order Take()
    {
        lock (orders)
        {
            while (orders.Count == 0) Monitor.Wait(orders);
            return orders.Dequeue();
        }
    }

    private void Work()
    {
        while (!isEnding)
        {
            var order = Take();
            try
            {
                if (order is { Page: { } page, Pixels: { } pixels }) renderer.Textures.Write(page, order.X, order.Y, pixels);
                order.Errand?.Invoke();
            }
            catch (Exception exception)
            {
                if (failure is null) EngineLog.Exception("Drawing", exception);
                failure ??= exception;
            }

            order.Pixels?.Free();
        }
    }

    private void DrawFrame()
    {
        try
        {
            var start = Stopwatch.GetTimestamp();
            DrawCalls = renderer.Draw(frame, letterbox);
            WorkSeconds = (float)Stopwatch.GetElapsedTime(start).TotalSeconds;
        }
        finally
        {
            isDrawn.Set();
        }

        window.Device.Present();
    }

    /// <summary>Either pixels for a place on a page, which come by the hundred and so need no object of their own, or an errand.</summary>
    private readonly record struct Order(
        TexturePage? Page = null, int X = 0, int Y = 0, PaddedPixels? Pixels = null, Action? Errand = null);
}
