namespace Tessaroon.Client;

/// <summary>The film of a hero's training or ascent.</summary>
[Window(WindowType.Window_HeroAnimation, "Window_Hero/Window_HeroAnimation", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_HeroAnimationScriptNew : RevealWindow
{
    protected override int Element => Asked.HeroData.ConfContract.relation;
    protected override Action? CallBack => Asked.CallBack;

    protected override IEnumerable<Sprite?> Tokens => (Asked.OpenHeroAnimationType == OpenHeroAnimationType.HeroAscended
        ? Asked.ReqBaseDatas?.Select(need => GameIcon.Of(need.IconType, need.IconName))
        : Asked.HeroLevelEats?.Select(helper => GameIcon.Of(IconType.HeroIcon, helper.GetHeroIcon()))) ?? [];

    private Param Asked => (Param)Data!;

    protected override void ShowSubject(Graphic subject)
    {
        var figure = (Figure)subject;
        var body = AssetManager.Instance.LoadOneAssetItem<SceneObject>(Asked.HeroData.GetHeroBody(), AssetType.Skeleton);
        figure.Data = body?.GetBelow<Figure>(inactiveToo: true)?.Data;
        if (figure.Data is null) SetTimeout(closeUI, 0);
        else figure.Play("idle");
    }

    protected override void OnClose()
    {
        base.OnClose();
        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
        NotificationManager.Instance.Notify(ApplicationCMD.PLAT_HEROANIMATION_FINISH);
    }

    /// <param name="HeroLevelEats">What flies in at a training.</param>
    /// <param name="ReqBaseDatas">What flies in at an ascent.</param>
    public record struct Param(
        HeroData HeroData, List<HeroData>? HeroLevelEats, List<ReqBaseData>? ReqBaseDatas, OpenHeroAnimationType OpenHeroAnimationType,
        Action? CallBack = null);
}
