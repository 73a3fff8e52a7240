namespace Tessaroon.Engine;

/// <summary>One text's way to its new picture. It holds a copy of all settings, so any thread can do it.</summary>
internal sealed class TextJob
{
    private const int LongestQuickText = 120;
    private const char LastCyrillic = '\u04FF';

    private Text text = null!;
    private TextPictures pictures = null!;
    private TextOrder order;
    private TextRoom room;
    private TextInk ink;
    private TextWindow window;
    private volatile bool hasRun;

    public Text Text => text;

    /// <summary>Null when the job has failed.</summary>
    public TextPicture? Picture { get; private set; }

    /// <summary>False when it has found its picture among those of other texts.</summary>
    public bool HasRendered { get; private set; }

    public bool IsDone => hasRun && Picture is not { IsReady: false };

    /// <summary>Short and in the game's own font: a system font may have to be found and loaded, which no frame has time for.</summary>
    public bool IsQuick => order.Source.Length <= LongestQuickText && !order.Source.AsSpan().ContainsAnyExceptInRange('\0', LastCyrillic);

    /// <summary>Makes it the job of this text. It must be new, or have been delivered.</summary>
    public TextJob For(Text owner, TextOrder wanted, TextRoom within, TextInk colours, TextWindow visible)
    {
        text = owner;
        order = wanted;
        room = within;
        ink = colours;
        window = visible;
        pictures = TextWork.Pictures;
        hasRun = HasRendered = false;
        return this;
    }

    /// <summary>A job that waits for its next use keeps no text and no picture alive.</summary>
    public void Forget()
    {
        text = null!;
        Picture = null;
    }

    public void Run()
    {
        try
        {
            var layout = room.Fit(order);
            var visible = ink.Visible < layout.Text.Shown.Length ? ink.Visible : int.MaxValue;
            Picture = pictures.Take(layout, ink with { Visible = visible }, window.Over(layout, ink.Density), out var isNew);
            HasRendered = isNew;
            if (isNew) Picture.Render();
        }
        catch (Exception exception)
        {
            EngineLog.Exception($"Drawing {text}", exception);
        }
        hasRun = true;
    }
}
