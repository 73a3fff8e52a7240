namespace Tessaroon.Client;

/// <summary>Says once that a season has begun.</summary>
[Window(WindowType.Window_BattlePassOpen, "Window_BattlePass/Window_BattlePassOpen", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_BattlePassOpenScript : UIWindow
{
    /// <summary>Far above the ids of the guides, which are noted in the same list.</summary>
    private const int FirstNote = 310_700_000;

    [Child(".")] private readonly QuestionBox box = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Go")] private readonly GameButton GameButton_Go = null!;

    private static GuideManager Guides => GuideManager.Instance;

    /// <summary>Who has points in it knows of the season already.</summary>
    private static BattlePassData? NewSeason =>
        BattlePassModel.Instance.BattlePassData is { HasEnded: false, Level: 0, Exp: 0 } pass && !Guides.IsCompleteAccwiz(NoteOf(pass))
            ? pass
            : null;

    internal static void QueueIfNew()
    {
        if (NewSeason is not null) MessageQueueManager.Instance.AddMessage(MessageQueueType.BattlePassGift, false);
    }

    [PopUp(MessageQueueType.BattlePassGift)]
    internal static void ShowIfNew()
    {
        if (NewSeason is not { } pass)
        {
            MessageQueueManager.Instance.CheckMessageQueue(0);
            return;
        }

        Guides.CompleteAccwiz(NoteOf(pass));
        WindowManager.ShowWindow(
            WindowType.Window_BattlePassOpen,
            new Param(GameText.Of(pass.BattlepassTemplate.Name), GameText.Of("ui_battlepass_open_desc")));
    }

    protected override void OnInit()
    {
        GameButton_Close.Clicked += Close;
        GameButton_Go.Clicked += Window_BattlePassScript.Open;
    }

    protected override void OnData()
    {
        var notice = Data as Param? ?? default;
        box.Say(notice.TitleText, notice.DescText);
    }

    protected override void OnClose()
    {
        base.OnClose();
        MessageQueueManager.Instance.CheckMessageQueue(Id);
    }

    /// <summary>The server keeps it, because the device forgets its settings when the account is switched.</summary>
    private static int NoteOf(BattlePassData pass) => FirstNote + pass.Sn;

    /// <summary>Finished texts.</summary>
    public record struct Param(string? TitleText, string? DescText);
}
