namespace Tessaroon.Client;

/// <summary>Asks once whether the player would rate the game. Every way out is an answer.</summary>
[Window(WindowType.Window_Rate, "Window_Rate/Window_Rate", Level = 2, Modal = true)]
public sealed class Window_RateScript : UIWindow
{
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_No")] private readonly GameButton GameButton_No = null!;
    [Child("GameButton_Yes")] private readonly GameButton GameButton_Yes = null!;

    public override bool IsAutoClose => false;

    public override void OnBack() => Answer(RatingAnswer.Closed);

    /// <summary>Empty, and never called by the game. Patches know its name.</summary>
    [Uncalled]
    public void UpdateData() { }

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += () => Answer(RatingAnswer.Closed);
        GameButton_No.Clicked += () => Answer(RatingAnswer.Declined);
        GameButton_Yes.Clicked += () => Answer(RatingAnswer.Rated);
    }

    [PopUp(MessageQueueType.Rate)]
    private static void Ask() => WindowManager.ShowWindow(WindowType.Window_Rate);

    private void Answer(RatingAnswer answer)
    {
        WindowMemoryManager.HideWindow(Id);
        Net.Send(new CSGameRate { rateRecord = (int)answer }, true);
        if (answer == RatingAnswer.Rated) SDKManager.Instance.GoMarket();
    }
}
