namespace Tessaroon.Client;

/// <summary>Shows one thing that was collected at a workshop.</summary>
public abstract class CollectedWindow : UIWindow
{
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Confirm")] private readonly GameButton GameButton_Confirm = null!;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_Confirm.Clicked += Close;
        GameButton_Confirm.SetMusicIndex(1);
    }
}
