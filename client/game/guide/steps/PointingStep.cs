namespace Tessaroon.Client;

/// <summary>Leaves one thing bright, says something about it, and follows it when it moves.</summary>
internal abstract class PointingStep : GuideStep
{
    private const float SecondsToRest = 0.25f, LongestMovement = 1.5f;

    /// <summary>Whoever waits for a slow frame sees nothing meanwhile, so it counts for no more than this.</summary>
    private const float LongestFrame = 0.25f;

    private readonly ConfGuideTarget? target;
    private GuideTarget? shown;
    private Transform? seen;
    private SceneObject? glow;
    private Rect seenAt;
    private float restsFor, seenFor;
    private bool isDark;

    protected PointingStep(ConfGuideClient row, Window_GuideMask mask)
        : base(row, mask)
    {
        target = ConfGuideTarget.Get(row.guideTargetId);
        if (target is null && row.guideTargetId != 0) Trouble = "its target has no row";
    }

    /// <summary>Otherwise it is only to be looked at, and a hand would ask for a tap that does nothing.</summary>
    protected virtual bool IsToTap => true;

    protected bool IsBanned => target is { isBanFunction: not 0 };

    public override void Update()
    {
        if (target is null || !MayShow) return;
        var found = GuideTarget.Find(target);
        if (found?.Place != shown?.Place) Hide();
        if (found is not { } here || !Rests(here.Place)) return;
        if (shown is null) Show(here);
        else if (!isDark && HasBeenSeen) Darken(here.Place);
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

    /// <summary>A step can leave the screen bright for a while, when there is something to see. The target takes taps from the start.</summary>
    protected void PointAt(Transform place)
    {
        isDark = HasBeenSeen;
        var scale = new Vector2(ScaleOr1(target!.maskScaleX), ScaleOr1(target.maskScaleY));
        Mask.SetMask(place, isDark, scale, isRayPenetration: IsToTap, eGuideFingerOperate.None, GuideId.IsRaycast(Row.sn));
        if (!isDark) return;
        if (IsToTap) ShowHand(place);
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

    private bool HasBeenSeen => seenFor >= Row.transparentCoverTime;

    private void Darken(Transform place)
    {
        Mask.Clear();
        PointAt(place);
    }

    private static float ScaleOr1(float scale) => scale == 0 ? 1 : scale;

    private void Show(GuideTarget here)
    {
        shown = here;
        if (GuideTarget.IsOnMainInterface(target!)) glow = CellTemplates.Load(VP_GuideMainCity_BtnEff.Template).Copy(here.Place);
        Point(here);
        IsPlayersTurn = true;
    }

    /// <summary>Waits until a target that pops up or glides in stands still, or its hole would be in the wrong place, but not for ever.</summary>
    private bool Rests(Transform place)
    {
        var now = place.BoundsIn(LayerManager.UIRootObject!.Transform);
        var passed = MathF.Min(Time.UnscaledDelta, LongestFrame);
        seenFor = place == seen ? seenFor + passed : 0;
        restsFor = place == seen && now == seenAt ? restsFor + passed : 0;
        seen = place;
        seenAt = now;
        return shown is not null || restsFor >= SecondsToRest || seenFor >= LongestMovement;
    }
}
