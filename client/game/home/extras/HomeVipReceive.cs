/*
 * Runs a plane through a cycle of poses and shows beside it how the membership stands. OnUpdate,
 * on a clock, compares the server time with poseEnd: a plane that is here takes off, and one that
 * has left lands again. While Shop.IsVipReceive holds, the deadline is ignored and the plane
 * stands. The model is loaded on first need, and until it is there pose and poseEnd are kept
 * without anything to show. OnOpen ties the clock and the notifications to a Lifetime that OnClose
 * ends.
 */
namespace Tessaroon.Client;

/// <summary>The plane that lands, stands and flies off again and again. While it has a VIP's gifts on board, it waits.</summary>
public sealed class HomeVipReceive
{
    private const string ModelKey = "Home/Plane";
    private const int FlyingGems = 5;

    [Child("Model")] private readonly Transform Rect_Model = null!;
    [Child("Collider")] private readonly HomeScreenElement HomeScreenElement_Model = null!;
    [Child("Title")] private readonly Text Text_Title = null!;
    [Child("TimePanel/Time")] private readonly SceneObject Rect_Time = null!;
    [Child("TimePanel/Time/CoolTime")] private readonly TimeLeftText Text_Time = null!;
    private readonly Transform m_Transform;
    private BuildingBalloonMgr? m_BalloonMgr;
    private Lifetime? whileOpen;
    private SceneObject? _bodyObj;
    /// <summary>
    /// Both VipUpdate and Return can ask for the model while a load is still running; this keeps
    /// them from starting a second one.
    /// </summary>
    private bool isLoading;
    private Pose pose;

    /// <summary>When the present pose ends, in server milliseconds.</summary>
    private long poseEnd;

    public HomeVipReceive(SceneObject place)
    {
        m_Transform = place.Transform;
        place.Bind(this);
        HomeScreenElement_Model.SetClickEvent(OnModelClick);
    }

    /// <summary>The first three are the children of the model.</summary>
    private enum Pose
    {
        Land,
        Stand,
        Fly,
        Away,
    }

    /// <summary>
    /// Set anew by UpdateView on each tick; it also decides whether a tap on the plane does
    /// anything.
    /// </summary>
    public VipState m_VipState { get; private set; }

    private static ShopModel Shop => ShopModel.Instance;

    private static long Now => PlayerInfoModel.Instance.CurrentTimestampMiSecond;

    private bool HasLeft => pose is Pose.Fly or Pose.Away;

    public void OnOpen()
    {
        // OnClose disposes of the manager, so each opening needs a new one.
        m_BalloonMgr = new(m_Transform);
        whileOpen = new(m_Transform.SceneObject);
        RunTimer.Instance.AddClock(OnUpdate, whileOpen);
        NotificationManager.Instance.Listen<SCObtainVipDailyReward>(ApplicationCMD.HARVEST_Gem, HarvestGem, whileOpen);
        NotificationManager.Instance.Add(ApplicationCMD.VIPUPDATE, VipUpdate, whileOpen);
        VipUpdate();
    }

    public void OnClose()
    {
        m_BalloonMgr?.Dispose();
        whileOpen?.End();
        // Switches off a flight that was cut short, so that it is not on show at the next opening.
        if (HasLeft) SetPlaneState(Pose.Away);
    }

    /// <summary>The city comes into view, or the membership has changed. No movement is played a second time.</summary>
    public void VipUpdate()
    {
        UpdateView();
        if (!_bodyObj.IsAlive) SetPlaneModel();
        else if (HasLeft && !Shop.IsVipReceive) SetPlaneState(Pose.Away);
        else Visit(Pose.Stand);
    }

    private void SetPlaneModel()
    {
        if (isLoading) return;
        isLoading = true;
        AssetManager.Instance.LoadOneAssetItemAsyncWithPathAndExt<SceneObject>(
            ResourcePath.GetUITemplatePath(ModelKey), AssetNames.TemplateExtension, loaded =>
            {
                isLoading = false;
                // The place may have been destroyed during the load. If no copy is made, the cycle
                // still goes on, and Return tries the load again.
                if (Rect_Model.IsAlive) _bodyObj = (loaded.Obj as SceneObject)?.Copy(Rect_Model);
                Visit(Shop.IsVipReceive ? Pose.Stand : Pose.Land);
            });
    }

    private void Visit(Pose arrival)
    {
        // The setting is in seconds and the clock in milliseconds: a value of 20 puts the end
        // 20000 after Now.
        poseEnd = Now + GameConstants.PLANE_ANI_STAYTIME.Value * 1000;
        SetPlaneState(arrival);
    }

    /// <summary>A child plays its clip when it is switched on.</summary>
    private void SetPlaneState(Pose next)
    {
        pose = next;
        if (!_bodyObj.IsAlive) return;
        // Away matches no child's name, so it switches the whole plane off.
        foreach (var child in _bodyObj.Transform.Children) child.SceneObject.Active = child.SceneObject.Name == next.ToString();
    }

    private void OnUpdate()
    {
        if (Shop.IsVipReceive)
        {
            // Gifts that turn up while the plane is gone bring it back at once, without a landing.
            // One already here is left as it is, and its deadline may pass meanwhile; it then
            // leaves on the first tick after the gifts are gone.
            if (HasLeft) Visit(Pose.Stand);
        }
        else if (Now > poseEnd)
        {
            if (HasLeft) Return();
            else TakeOff();
        }

        m_BalloonMgr?.CheckVip();
        UpdateView();
    }

    private void Return()
    {
        Visit(Pose.Land);
        // Without a body, Visit has only noted the pose and its end; the callback of the load
        // calls it again, so the stay counts from when the plane can be seen.
        if (!_bodyObj.IsAlive) SetPlaneModel();
    }

    private void TakeOff()
    {
        poseEnd = Now + GameConstants.PLANE_ANI_OUTTIME.Value * 1000;
        SetPlaneState(Pose.Fly);
    }

    private void UpdateView()
    {
        var isVip = PlayerModel.Instance.IsVip;
        if (isVip) m_VipState = Shop.IsVipInvalid ? VipState.VipInvalid : VipState.Vip;
        else m_VipState = Shop.IsVipInvalided ? VipState.VipInvalided : VipState.None;
        Rect_Time.Active = isVip && Shop.GetVipReceiveTime() > 0;
        if (Rect_Time.Active) Text_Time.Show(Shop.GetVipReceiveTime());
        Text_Title.SceneObject.Active = m_VipState is VipState.VipInvalid or VipState.VipInvalided;
        if (Text_Title.SceneObject.Active)
            Text_Title.Value = GameText.Of(isVip ? "main_ui_vip_pass_expiring_txt" : "main_ui_vip_pass_expired_txt");
    }

    private void OnModelClick(SceneObject plane)
    {
        if (m_VipState is not (VipState.VipInvalid or VipState.VipInvalided)) return;

        SoundManager.Instance.PlaySound(CitySounds.Tap);
        Window_ShopScript.OpenAtVip();
    }

    private void HarvestGem(SCObtainVipDailyReward answer)
    {
        SoundManager.Instance.PlaySound(ShopDialogs.BoughtSound);
        // Takes the last gem entry of the drop, or 0 if there is none. The number of flying gems
        // stays the same whatever the amount.
        var amount = answer.dropInfo.FindLast(bonus => bonus is { type: RewardTypes.Resource, amountType: ResourceIds.Gems })?.amount ?? 0;
        ResourceHarvestManager.Instance.Play(eHarvestTarget.MainGem, amount, m_Transform, new Vector2(0.5f, 1), FlyingGems);
        m_BalloonMgr?.SetHarvestAnimation(amount);
        // Puts the deadline in the past, so that the next tick sends the plane off, provided no
        // gift is waiting any more.
        poseEnd = Now - 1;
    }
}
