namespace Tessaroon.Client;

/// <summary>Grades the device once, and lets as many assets load at a time as it can take.</summary>
public sealed partial class CustomQualitySetting : Singleton<CustomQualitySetting>
{
    private static readonly int[] loadingTaskCnt = [10, 20, 30];

    public DeviceInfo deviceInfo { get; init; } = new();
    public QualityLv QualityLevel { get; private set; } = QualityLv.Medium;

    /// <summary>Drawing is the same on every level; this is for effects that want to spare a weak device.</summary>
    public QualityLv GraphicLevel { get; private set; } = QualityLv.Medium;

    public void AutoSet()
    {
        deviceInfo.Init();
        SetQualityLv(deviceInfo.Quality);
    }

    public bool CanChangeTo(QualityLv lv) => lv != QualityLv.High || !deviceInfo.isLow;

    public void SetQualityLv(QualityLv lv)
    {
        if (!CanChangeTo(lv)) return;
        SetGraphicLv(lv);
        QualityLevel = lv;
        ResourcesManager.instance.SetLoadingTaskCnt(loadingTaskCnt[(int)lv]);
    }

    public void SetGraphicLv(QualityLv lv) => GraphicLevel = lv;
}
