/*
 * Sets the target frame rate to 30 for battery mode and 60 otherwise, and lets DeviceInfo report
 * platform, quality level and available memory.
 */
namespace Tessaroon.Client;

public sealed partial class CustomQualitySetting
{
    public void SetBatteryMode(bool low) => Host.Current.TargetFrameRate = low ? 30 : 60;

    public sealed partial class DeviceInfo
    {
        public bool isIOSPlatform => RunPlatformHelper.IsIPhone;
        public bool isMedium => Quality == QualityLv.Medium;
        public bool isHigh => Quality == QualityLv.High;

        public long GetAvailMemory() => AppManager.AvailableMemSize;
    }
}
