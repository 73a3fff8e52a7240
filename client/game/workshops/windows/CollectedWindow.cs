namespace Tessaroon.Client;

/// <summary>Shows one thing that was collected at a workshop.</summary>
public abstract class CollectedWindow : UIWindow
{
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton closeButton = null!;
    [Child("GameButton_Confirm")] private readonly GameButton confirmButton = null!;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        closeButton.Clicked += Close;
        confirmButton.Clicked += Close;
        confirmButton.SetMusicIndex(1);
    }
}
