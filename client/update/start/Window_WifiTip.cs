namespace Tessaroon.Client;

/// <summary>Keeps the sign of a weak network out of a tutorial that needs no network.</summary>
public sealed class Window_WifiTip : Component
{
    private const int FramesBetweenLooks = 30;

    [Child("Sign")] private readonly SceneObject iconObj = null!;

    private bool isShow;

    private static bool IsWanted => !GuideDataManager.IsUseLocalData();

    public void SetShow(bool currentShow, bool forceSet)
    {
        if (currentShow == isShow && !forceSet) return;
        isShow = currentShow;
        iconObj?.Active = currentShow;
    }

    protected override void OnEnable() => SetShow(IsWanted, forceSet: true);

    protected override void OnFrame()
    {
        if (Time.FrameCount % FramesBetweenLooks == 0) SetShow(IsWanted, forceSet: false);
    }
}
