namespace Tessaroon.Client;

/// <summary>Shows how the room for heroes has grown.</summary>
[Window(WindowType.Window_ExtenHeroBag, "Window_ExtenHeroBag/Window_ExtenHeroBag", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_ExtenHeroBagScript : UIWindow
{
    [Child("Window/Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Window/GameButton_OK")] private readonly GameButton GameButton_OK = null!;
    [Child("Window/Image/Text_BeFore")] private readonly Text Text_BeFore = null!;
    [Child("Window/Image/Text_Now")] private readonly Text Text_Now = null!;

    public void closeUI() => Close();

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += closeUI;
        GameButton_OK.Clicked += closeUI;
    }

    protected override void OnData()
    {
        var param = Data is Param given ? given : default;
        Text_BeFore.Value = $"{param.oldNum}";
        Text_Now.Value = $"{param.newNum}";
    }

    public record struct Param(int oldNum, int newNum);
}
