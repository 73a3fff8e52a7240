namespace Tessaroon.Client;

/// <summary>The cards of the day face up: those that are out, and the others with their chances.</summary>
[Window(WindowType.Window_TarotRewardsRecord, "Window_Tarot/Window_TarotRewardsRecord", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_TarotRewardsRecord : UIWindow
{
    [Child("Image_Bg/Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Image_Bg/GameButton_Flop")] private readonly GameButton GameButton_OK = null!;
    [Child("Image_Bg/ItemParent")] private readonly TarotTable table = null!;

    private static ActivityModel Tarot => ActivityModel.Instance;

    public static int CalTotalWeight() => Tarot.selectSns.Except(Tarot.openSns).Sum(sn => Tarot.GetRewardConfig(sn)?.weight ?? 0);

    protected override void OnInit()
    {
        GameButton_Close.Clicked += Close;
        GameButton_OK.Clicked += Close;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        var toCome = new Queue<int>(Tarot.selectSns.Except(Tarot.openSns));
        table.Lay(Tarot.selectSns.Count);
        foreach (var (index, card) in table.Cards.Index())
        {
            var opened = Tarot.openSns.ElementAtOrDefault(index);
            if (opened < 1 && toCome.TryDequeue(out var next)) card.SetFrontSide(next, true, CalTotalWeight());
            else card.SetFrontSide(opened, false, 0);
            card.SetClaimed(opened > 0);
        }
    }
}
