/*
 * Holds the hardware's figures and turns them into one quality level. Init does the grading and
 * stores it in Quality, which is Medium until then. Windows and an Android device with an Intel
 * processor get High at once, another system that is not Android is graded by its model, and the
 * rest by processor, graphics and memory.
 */
namespace Tessaroon.Client;

public sealed partial class CustomQualitySetting
{
    /// <summary>The hardware and its grade. Only a phone is graded by its figures.</summary>
    public sealed partial class DeviceInfo
    {
        public const int mMemoryQuality_Levelone = 1124, mMemoryQuality_Leveltwo = 1600;
        public const int mCpuQuality_Levelone = 1490, mCpuQuality_Leveltwo = 1520;
        public const int mGpuQuality_Levelone = 512, mGpuQuality_Leveltwo = 1024;

        public bool isAndroidPlatform { get; init; } = RunPlatformHelper.IsAndroid;
        /// <summary>
        /// isAndroidPlatform can be set on creation and wins over Windows, so a PC can be graded as
        /// a phone.
        /// </summary>
        public bool isPCPlatform => RunPlatformHelper.IsWindows && !isAndroidPlatform;

        public string ProcessorType { get; init; } = "";
        public int Megahertz { get; init; }
        public int GraphicsMegabytes { get; init; }
        public int MemoryMegabytes { get; init; } = Device.MemoryMegabytes;

        public QualityLv Quality { get; private set; } = QualityLv.Medium;
        public bool isLow => Quality == QualityLv.Low;

        public void Init() => Quality = ComputeHardwarePerformance();

        public bool IsSimulator() => ProcessorType.Contains("Intel", StringComparison.Ordinal);

        /// <summary>
        /// The limits differ in whether they count themselves: 1490 is Medium and 1520 still is,
        /// while 1521 is High.
        /// </summary>
        public QualityLv GetAndoridCpuQuality() => Grade(Megahertz >= mCpuQuality_Levelone, Megahertz > mCpuQuality_Leveltwo);
        /// <summary>
        /// Both limits belong to the upper grade: 512 is Medium and 1024 is High.
        /// </summary>
        public QualityLv GetAndoridGpuQuality() =>
            Grade(GraphicsMegabytes >= mGpuQuality_Levelone, GraphicsMegabytes >= mGpuQuality_Leveltwo);
        /// <summary>
        /// Both limits belong to the lower grade: 1124 is Low and 1600 is Medium.
        /// </summary>
        public QualityLv GetAndoridMemoryQuality() =>
            Grade(MemoryMegabytes > mMemoryQuality_Levelone, MemoryMegabytes > mMemoryQuality_Leveltwo);

        private static QualityLv Grade(bool medium, bool high)
        {
            if (high) return QualityLv.High;
            return medium ? QualityLv.Medium : QualityLv.Low;
        }

        private QualityLv ComputeHardwarePerformance()
        {
            if (isPCPlatform || (isAndroidPlatform && IsSimulator())) return QualityLv.High;
            if (!isAndroidPlatform) return IOSDefine.GetDeviceLevel(Device.Model);
            // The order of the arms matters. A Low processor or Low memory decides alone, but Low
            // graphics only beside a Medium processor: High, Low, High still gives High, and High,
            // Low, Medium gives Medium.
            return (GetAndoridCpuQuality(), GetAndoridGpuQuality(), GetAndoridMemoryQuality()) switch
            {
                (QualityLv.Low, _, _) or (_, _, QualityLv.Low) or (QualityLv.Medium, QualityLv.Low, _) => QualityLv.Low,
                (QualityLv.High, QualityLv.High, _) or (QualityLv.High, _, QualityLv.High) => QualityLv.High,
                _ => QualityLv.Medium,
            };
        }
    }
}
