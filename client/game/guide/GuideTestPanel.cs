namespace Tessaroon.Client;

/// <summary>The words and buttons that <see cref="Window_GuideTest"/> shows.</summary>
[View(Window_GuideTest.Template)]
internal sealed class GuideTestPanel
{
    [Child("Step")] public readonly Text Step = null!;
    [Child("Quit")] public readonly GameButton Quit = null!;
    [Child("Speed")] public readonly GameButton Speed = null!;
    [Child("Speed/Face/Text")] public readonly Text SpeedText = null!;
    [Child("Reconnect")] public readonly GameButton Reconnect = null!;
}
