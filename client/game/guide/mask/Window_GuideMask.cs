namespace Tessaroon.Client;

/// <summary>Darkens all but what a step of a guide points at, shows a hand and a hint, and decides which taps reach the game.</summary>
[View(GameUINames.GuideMask)]
public sealed partial class Window_GuideMask
{
    private const float bgAlpha = 0.6f, ClearAlpha = 0.02f, DragAlpha = 0.353f;

    /// <summary>The side of a tile of the board, which gestures are measured in.</summary>
    private const float Tile = 150;

    private static readonly Vector2 BorderEffectSize = new(844, 73);

    [Child("MaskTarget")] private readonly Transform hole = null!;
    [Child("MaskTarget/BlackM")] private readonly SceneObject blackFrame = null!;
    [Child("effect_btnFrame_1")] private readonly Transform borderEffect = null!;
    [Child("TransparentCover")] private readonly GameButton cover = null!;
    [Child("GuideHand")] private readonly ClipPlayer hand = null!;
    [Child("GuideArrow")] private readonly Transform arrowGroup = null!;
    [Child("GuideArrow/Arrow")] private readonly ClipPlayer arrow = null!;
    [Child("MaskBg")] private readonly HollowOutMask background = null!;
    [Child("MaskBg")] private readonly UTweenAlpha backgroundFade = null!;
    [Child("fingerDragPosition")] private readonly Transform fingerDragPosition = null!;

    private readonly IGuideSteps guide;
    private readonly DelegateRoutine routines;
    private Transform? targetRect;
    private Vector2 targetPosition, targetScale = Vector2.One;
    private bool _isRaycast, isRayPenetration, isBlack = true;
    private eGuideFingerOperate handType;
    private float arrowRotate;

    /// <param name="view">A copy of <see cref="GameUINames.GuideMask"/>.</param>
    public Window_GuideMask(SceneObject view, IGuideSteps? guide = null)
    {
        this.guide = guide ?? GuideManager.Instance;
        view.Bind(this);
        routines = view.GetOrAdd<DelegateRoutine>();
        speaker = new(speakerDisplay);
        cover.Clicked += this.guide.Next;
        nextButton2.Clicked += this.guide.Next;
        nextButton3.Clicked += this.guide.Next;
        ListenToBackground();
        Clear();
    }

    public Action<bool>? OnBlackMSetActiveAction { get; set; }

    private bool IsFunctionOpenStep => guide.Id is >= GuideId.FunctionOpenGuideStartId and <= GuideId.FunctionOpenGuideEndId;
    private bool ShowsBorderEffect => IsFunctionOpenStep && blackFrame.Active && !arrowGroup.SceneObject.Active;

    /// <param name="targetScale">Of the hole against the target. With a y of -1 the hole is the target's own rectangle.</param>
    /// <param name="isRayPenetration">Whether a tap in the hole reaches the target.</param>
    /// <param name="isRaycast">Whether the background takes taps at all.</param>
    public void SetMask(Transform targetRect, bool isBlack, Vector2 targetScale, bool isRayPenetration, eGuideFingerOperate handType,
        bool isRaycast, bool chapterGuide = false, Action? maskBgClick = null)
    {
        _maskBgClickAction = maskBgClick;
        _isRaycast = isRaycast;
        this.isBlack = isBlack;
        this.isRayPenetration = isRayPenetration;
        this.handType = handType;
        var keepsOwnSize = targetScale.Y == -1;
        this.targetScale = keepsOwnSize ? Vector2.One : targetScale;
        Follow(targetRect);

        background.Touchable = isRaycast;
        background.SetRayPenetration(isRayPenetration);
        ShowBackground(isBlack ? bgAlpha : ClearAlpha);
        ShowHideBlackM(isBlack);

        var size = targetRect.Rect.Size * (keepsOwnSize ? Vector2.One : targetScale * ShownScale(targetRect));
        hole.Size = size;
        hole.WorldPosition = targetPosition;
        hole.LocalPosition += new Vector2(ToMiddle(targetRect.Pivot.X), ToMiddle(targetRect.Pivot.Y)) * size;
        ShapeHoleForGesture();
        background.SetTarget(hole);
        ResizeBlackMBorderEffect();
    }

    /// <summary>At once and without a hole, which <see cref="SetMask"/> then opens.</summary>
    public void DarkenAll()
    {
        background.SceneObject.Active = true;
        backgroundFade.SetAlpha(bgAlpha);
    }

    /// <param name="arrowRotate">0 points from above, 90 from the left, 180 from below.</param>
    public void SetArrow(Transform targetRect, float arrowRotate)
    {
        Follow(targetRect);
        this.arrowRotate = arrowRotate;
        arrowGroup.SceneObject.Active = true;
        arrowGroup.Rotation = arrowRotate;
        arrowGroup.WorldPosition = targetPosition;
        if (!arrow.IsPlaying) arrow.Play("Point");

        var size = targetRect.Rect.Size * targetScale;
        var distance = arrowRotate switch
        {
            (> 45 and < 135) or (> 225 and < 315) => size.X / 2,
            < 90 or > 270 => size.Y * (1 - targetRect.Pivot.Y),
            _ => size.Y * targetRect.Pivot.Y,
        };
        arrow.Transform.LocalPosition = new(0, distance);
    }

    public void SetHand(Transform targetRect, eGuideFingerOperate handType)
    {
        Follow(targetRect);
        this.handType = handType;
        hand.SceneObject.Active = true;
        hand.Transform.WorldPosition = targetPosition;
        if (handType != eGuideFingerOperate.None) hand.Play($"GuideHand_Anim{(int)handType}");
    }

    public void ShowHideBlackM(bool isActive)
    {
        blackFrame.Active = isActive;
        if (ShowsBorderEffect)
        {
            // The step places the hole and adds its arrow after this call.
            EngineUtil.DelayFrameCall(3, routines, () => borderEffect.AnchoredPosition = hole.AnchoredPosition);
            EngineUtil.DelayFrameCall(6, routines, () => borderEffect.SceneObject.Active = ShowsBorderEffect);
        }
        else
        {
            borderEffect.SceneObject.Active = false;
        }

        EventHelper.Do(OnBlackMSetActiveAction, isActive);
    }

    public void ResizeBlackMBorderEffect()
    {
        if (IsFunctionOpenStep) borderEffect.Scale = hole.Size / BorderEffectSize;
    }

    /// <summary>Follows a target that has moved. A gesture stays where it is.</summary>
    public void UpdatePos()
    {
        if (handType != eGuideFingerOperate.None || !targetRect.IsAlive || targetRect.WorldPosition == targetPosition) return;
        var target = targetRect;
        if (background.SceneObject.Active)
        {
            SetMask(target, isBlack, targetScale, isRayPenetration, handType, _isRaycast, maskBgClick: _maskBgClickAction);
        }

        if (arrowGroup.SceneObject.Active) SetArrow(target, arrowRotate);
        if (hand.SceneObject.Active) SetHand(target, handType);
    }

    public void TransparentCover() => cover.SceneObject.Active = true;

    /// <summary>Nothing can be touched, and a tap does not end the step either.</summary>
    public void CoverAll()
    {
        TransparentCoverGameButton(false);
        TransparentCover();
    }

    public void HideTransparentCover() => cover.SceneObject.Active = false;

    /// <summary>With its button off, the cover still swallows every tap.</summary>
    public void TransparentCoverGameButton(bool buttonEnable) => cover.Enabled = buttonEnable;

    public void Clear()
    {
        targetRect = null;
        handType = eGuideFingerOperate.None;
        _maskBgClickAction = null;
        ReleaseButton();
        background.SceneObject.Active = false;
        background.Touchable = true;
        background.SetTarget(null);
        backgroundFade.to = bgAlpha;
        ShowHideBlackM(false);
        HideTransparentCover();
        HideHints();
        arrowGroup.SceneObject.Active = false;
        hand.Stop();
        hand.SceneObject.Active = false;
        hole.LocalPosition = new(1000, 0);
    }

    private static float ToMiddle(float pivot) => pivot switch { 0 => 0.5f, 1 => -0.5f, _ => 0 };

    /// <summary>A target at less than half its size is still popping up, so its hole gets the size that it will have.</summary>
    private Vector2 ShownScale(Transform target)
    {
        var scale = target.BoundsIn(hole.Parent).Size / target.Rect.Size;
        return scale.X >= 0.5f && float.IsFinite(scale.Y) ? scale : Vector2.One;
    }

    private void Follow(Transform target)
    {
        targetRect = target;
        targetPosition = target.WorldPosition;
    }

    private void ShowBackground(float alpha)
    {
        backgroundFade.to = alpha;
        if (!background.SceneObject.Active)
        {
            background.SceneObject.Active = true;
            backgroundFade.Play(resetToBeginning: true);
        }
        else if (!backgroundFade.m_bPlaying)
        {
            backgroundFade.SetAlpha(alpha);
        }
    }

    /// <summary>A swipe opens the target's tile and the one that it goes to.</summary>
    private void ShapeHoleForGesture()
    {
        Vector2? way = handType switch
        {
            eGuideFingerOperate.L_R => Vector2.UnitX,
            eGuideFingerOperate.R_L => -Vector2.UnitX,
            eGuideFingerOperate.T_B => -Vector2.UnitY,
            eGuideFingerOperate.B_T => Vector2.UnitY,
            eGuideFingerOperate.Click => Vector2.Zero,
            _ => null,
        };
        if (way is not { } step) return;
        hole.Size = (Vector2.One + Vector2.Abs(step)) * Tile;
        hole.AnchoredPosition += step * Tile / 2;
    }
}
