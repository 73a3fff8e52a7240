namespace Tessaroon.Client;

/// <summary>Says once that a season has begun.</summary>
[Window(WindowType.Window_BattlePassOpen)]
public sealed class Window_BattlePassOpenScript : UIWindow
{
    [Child(".")] private readonly QuestionBox box = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Go")] private readonly GameButton GameButton_Go = null!;

    /// <summary>Who has points in it knows of the season already.</summary>
    private static BattlePassData? NewSeason =>
        BattlePassModel.Instance.BattlePassData is { HasEnded: false, Level: 0, Exp: 0 } pass && Settings.GetInt(KeyOf(pass)) == 0
            ? pass
            : null;

    internal static void QueueIfNew()
    {
        if (NewSeason is not null) MessageQueueManager.Instance.AddMessage(MessageQueueType.BattlePassGift, false);
    }

    /// <summary>At its turn in the queue of pop-ups.</summary>
    internal static void ShowIfNew()
    {
        if (NewSeason is not { } pass)
        {
            MessageQueueManager.Instance.CheckMessageQueue(0);
            return;
        }

        Settings.Set(KeyOf(pass), 1);
        WindowManager.ShowWindow(
            WindowType.Window_BattlePassOpen,
            new Param(CommonUtil.TextOf(pass.BattlepassTemplate.Name), CommonUtil.TextOf("ui_battlepass_open_desc")));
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

    private static string KeyOf(BattlePassData pass) => $"BattlePassOpenTip_{PlayerModel.Instance.ID}_{pass.Sn}";

    /// <summary>Finished texts.</summary>
    public record struct Param(string? TitleText, string? DescText);
}
