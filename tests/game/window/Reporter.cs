namespace Tessaroon.Game.Tests;

/// <summary>Covers the screen and writes a line for all that reaches the game from the window.</summary>
internal sealed class Reporter : Component, IClickReceiver, ISelectReceiver, ITextReceiver, IAppListener
{
    private float pixelsPerUnit;

    public void OnPointerClick(PointerEvent pointer) => Report($"click {Vector2.Round(pointer.Position / 10) * 10}");

    public void OnSelect() => Report($"selected");

    public void OnTyped(string text) => Report($"typed {text}");

    public void OnComposing(string text, int caret) => Report($"composing {text}");

    public void OnAppFocus(bool focused) => Report($"focus {focused}");

    public void OnAppPause(bool paused) => Report($"pause {paused}");

    protected override void OnFrame()
    {
        if (pixelsPerUnit != Display.PixelsPerUnit) Report($"scale {pixelsPerUnit = Display.PixelsPerUnit}");
        if (Input.Wheel != default) Report($"wheel {Input.Wheel}");
        if (Input.BackPressed) Report($"back");
        if (Input.WasPressed(Key.F5, KeyModifiers.Control)) Clipboard.Text = "Grüße 你好";
        if (Input.WasPressed(Key.Left)) Report($"clipboard {Clipboard.Text.Length}");
    }

    [Scene("test/reporter")]
    private static void Show(SceneContext scene)
    {
        scene.Root.Add<Image>();
        scene.Root.Add<Reporter>();

        // So slow that a whole click falls between two frames.
        Host.Current.TargetFrameRate = 5;
    }

    private static void Report(FormattableString line) => Console.WriteLine(FormattableString.Invariant(line));
}
