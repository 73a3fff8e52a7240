namespace Tessaroon.Client;

/// <summary>A question whose opener words all the answers. No part of the game opens it.</summary>
[Window(
    WindowType.Window_AllianceTwiceNotarize1, "Window_Alliance/Window_AllianceTwiceNotarize1", Level = 3, Modal = true, TapCloses = true)]
public sealed class Window_AllianceTwiceNotarize1Script : ConfirmationWindow<Window_AllianceTwiceNotarize1Script.Param>
{
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Left")] private readonly GameButton GameButton_Left = null!;
    [Child("GameButton_Left/Text")] private readonly Text Text_Left = null!;
    [Child("GameButton_Middle")] private readonly GameButton GameButton_Middle = null!;
    [Child("GameButton_Middle/Text")] private readonly Text Text_Middle = null!;
    [Child("GameButton_Right1")] private readonly GameButton GameButton_Right1 = null!;
    [Child("GameButton_Right1/Text")] private readonly Text Text_Right1 = null!;
    [Child("GameButton_Right2")] private readonly GameButton GameButton_Right2 = null!;
    [Child("GameButton_Right2/Text")] private readonly Text Text_Right2 = null!;

    protected override int? BackdropOrder => AboveRaisedWindows;

    protected override void bindingData()
    {
        GameButton_Close.Clicked += Close;
        GameButton_Left.Clicked += () => CloseAndRun(Asked.OnLeftClick);
        GameButton_Middle.Clicked += () => CloseAndRun(Asked.OnMiddleClick);
        GameButton_Right1.Clicked += () => CloseAndRun(Asked.OnRightClick1);
        GameButton_Right2.Clicked += () => CloseAndRun(Asked.OnRightClick2);
    }

    protected override void initUI()
    {
        Offer(GameButton_Left, Text_Left, Asked.Type is TwiceNotarizeType.Two or TwiceNotarizeType.Three, Asked.LeftText);
        Offer(GameButton_Middle, Text_Middle, Asked.Type == TwiceNotarizeType.One, Asked.MiddleText);
        Offer(GameButton_Right1, Text_Right1, Asked.Type == TwiceNotarizeType.Two, Asked.RightText1);
        Offer(GameButton_Right2, Text_Right2, Asked.Type == TwiceNotarizeType.Three, Asked.RightText2);
        Say(Asked.TitleText, Asked.DescText);
    }

    private void Offer(GameButton button, Text label, bool isShown, string? words)
    {
        label.Value = words ?? "";
        if (Asked.Type != TwiceNotarizeType.None) button.SceneObject.Active = isShown;
    }

    /// <summary>All texts are finished.</summary>
    public record struct Param(
        TwiceNotarizeType Type = default, string? TitleText = null, string? DescText = null,
        string? LeftText = null, Action? OnLeftClick = null, string? MiddleText = null, Action? OnMiddleClick = null,
        string? RightText1 = null, Action? OnRightClick1 = null, string? RightText2 = null, Action? OnRightClick2 = null);
}
