namespace Tessaroon.Client;

/// <summary>Leaves one thing bright, says something about it, and follows it when it moves.</summary>
internal abstract class PointingStep : GuideStep
{
    private const float SecondsToRest = 0.25f, LongestMovement = 1.5f;

    private readonly ConfGuideTarget? target;
    private GuideTarget? shown;
    private Transform? seen;
    private SceneObject? glow;
    private Rect seenAt;
    private float restsSince, seenSince;

    protected PointingStep(ConfGuideClient row, Window_GuideMask mask)
        : base(row, mask)
    {
        target = ConfGuideTarget.Get(row.guideTargetId);
        if (target is null && row.guideTargetId != 0) Trouble = "its target has no row";
    }

    protected bool IsBanned => target is { isBanFunction: not 0 };

    public override void Update()
    {
        if (target is null || !MayShow) return;
        var found = GuideTarget.Find(target);
        if (found?.Place != shown?.Place) Hide();
        if (found is not { } here || !Rests(here.Place)) return;
        if (shown is null) Show(here);
        else Mask.UpdatePos();
    }

    public override void End() => LetGo();

    /// <summary>Whether it is time to point at all.</summary>
    protected virtual bool MayShow => true;

    /// <summary>Called once the target has been found and rests. It opens the hole and listens to the target.</summary>
    protected abstract void Point(GuideTarget here);

    protected virtual void LetGo()
    {
        shown = null;
        if (glow.IsAlive) glow.Destroy();
        glow = null;
    }

    /// <param name="isToTap">Otherwise it is only to be looked at, and a hand would ask for a tap that does nothing.</param>
    protected void PointAt(Transform place, bool isToTap)
    {
        var scale = new Vector2(ScaleOr1(target!.maskScaleX), ScaleOr1(target.maskScaleY));
        Mask.SetMask(place, isBlack: true, scale, isRayPenetration: isToTap, eGuideFingerOperate.None, GuideId.IsRaycast(Row.sn));
        if (isToTap) ShowHand(place);
        Say();
    }

    /// <summary>The words of the step beside the hole, if it has any.</summary>
    protected virtual void Say()
    {
        if (ConfGuideDialog.Get(Row.dialogId) is not { } words) return;
        Mask.SetText1(words.msg, words.msgPosY);
        Mask.SetSpeaker(words);
    }

    protected void Hide()
    {
        if (shown is not null) Mask.Clear();
        LetGo();
        IsPlayersTurn = false;
    }

    private void ShowHand(Transform place)
    {
        if (GuideId.IsShowArrow(Row.sn)) Mask.SetArrow(place, Row.arrowRotate);
        else Mask.SetHand(place, eGuideFingerOperate.Click);
    }

    private static float ScaleOr1(float scale) => scale == 0 ? 1 : scale;

    private void Show(GuideTarget here)
    {
        shown = here;
        if (GuideTarget.IsOnMainInterface(target!)) glow = CellTemplates.Load(VP_GuideMainCity_BtnEff.Template).Copy(here.Place);
        Point(here);
        IsPlayersTurn = true;
    }

    /// <summary>
    /// Waits until a target that pops up or glides in stands still, or its hole would be in the wrong place, but not for ever. A step can
    /// also leave the screen bright for a while, when there is something to see.
    /// </summary>
    private bool Rests(Transform place)
    {
        if (shown is not null) return true;
        var now = place.BoundsIn(LayerManager.UIRootObject!.Transform);
        if (place != seen) seenSince = Time.Unscaled;
        if (place != seen || now != seenAt) restsSince = Time.Unscaled;
        seen = place;
        seenAt = now;
        var still = Time.Unscaled - restsSince;
        var there = Time.Unscaled - seenSince;
        return there >= Row.transparentCoverTime && (still >= SecondsToRest || there >= LongestMovement);
    }
}
