namespace Tessaroon.Client;

/// <summary>The rules of the chat, and the hero who keeps order there.</summary>
[Window(WindowType.Window_ChatRule, "Window_Chat/Window_ChatRule", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_ChatRuleScript : UIWindow
{
    [Child("content/gameButton_OK")] private readonly GameButton GameButton_OK = null!;
    [Child("content/HeroBodyMask/GPos/HeroBodyPos/Image_Body")] private readonly HeroDisplayHandlePool hero = null!;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_OK.Clicked += Close;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        if (ConfContractHero.Get(HeroIds.ChatHost) is { } row) hero.SetData(row, false, () => hero.bodyGraphic?.Frozen = false);
    }
}
