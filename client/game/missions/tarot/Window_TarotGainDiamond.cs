namespace Tessaroon.Client;

/// <summary>Says how many gems have come since the tarot's bar last moved, and flies them to it.</summary>
[Window(WindowType.Window_TarotGainDiamond, "Window_Tarot/Window_TarotGainDiamond", Level = 2, Modal = true)]
public sealed class Window_TarotGainDiamond : UIWindow
{
    private const int Icons = 4, NoFlight = -1;

    [Child(".")] private readonly QuestionBox box = null!;
    [Child("Diamond")] private readonly Transform diamondTf = null!;
    [Child("Diamond/Text")] private readonly Text Text_Diamond = null!;
    [Child("GameButton_OK")] private readonly GameButton GameButton_OK = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;

    private Param param;
    private int flayCount;

    public override void OnBack() => Collect();

    protected override void OnInit()
    {
        GameButton_OK.Clicked += Collect;
        GameButton_Close.Clicked += Collect;
    }

    protected override void OnData()
    {
        box.Say(GameText.Of("tarot_gems_title"), GameText.Of("tarot_gems_line"));
        param = Data as Param? ?? default;
        flayCount = NoFlight;
        Text_Diamond.Value = $"x{NumHelper.ToNumberString(param.dayGainDiamond - param.lastDiamond)}";
    }

    private void Collect()
    {
        if (flayCount != NoFlight) return;
        flayCount = 0;
        ResourceHarvestManager.Instance.Play(
            diamondTf.WorldPosition, param.targetPos, IconType.Token, "icon_resource_gem", Icons, Land, Close);
    }

    private void Land()
    {
        if (++flayCount == 1) EventHelper.Do(param.action, param);
    }

    /// <param name="action">Runs when the first gem has landed.</param>
    public record struct Param(int dayGainDiamond, int lastDiamond, Vector2 targetPos, Action<Param>? action);
}
