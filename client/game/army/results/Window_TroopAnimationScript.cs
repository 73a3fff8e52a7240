namespace Tessaroon.Client;

/// <summary>The film of a troop's level-up.</summary>
[Window(WindowType.Window_TroopAnimation, "Window_Troop/Window_TroopAnimation", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_TroopAnimationScript : RevealWindow
{
    protected override int Element => Asked.HeroData.ConfTroops?.relation ?? 0;
    protected override Action? CallBack => Asked.CallBack;

    protected override IEnumerable<Sprite?> Tokens => (Asked.OpenHeroAnimationType == OpenHeroAnimationType.HeroAscended
        ? Asked.ReqBaseDatas?.Select(need => GameIcon.Of(need.IconType, need.IconName))
        : Asked.HeroLevelEats?.Select(troop => troop.Picture)) ?? [];

    private Param Asked => (Param)Data!;

    protected override void ShowSubject(Graphic subject) => ((Image)subject).Sprite = Asked.HeroData.Picture;

    protected override void OnClose()
    {
        base.OnClose();
        NotificationManager.Instance.Notify(ApplicationCMD.PLAT_HEROANIMATION_FINISH);
        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
    }

    /// <param name="HeroData">The troop that has grown.</param>
    /// <param name="HeroLevelEats">What flies in at a level-up.</param>
    /// <param name="ReqBaseDatas">What flies in at an ascent.</param>
    public record struct Param(
        TroopData HeroData, List<TroopData>? HeroLevelEats, List<ReqBaseData>? ReqBaseDatas = null,
        OpenHeroAnimationType OpenHeroAnimationType = OpenHeroAnimationType.HeroLevelUp, Action? CallBack = null);
}
