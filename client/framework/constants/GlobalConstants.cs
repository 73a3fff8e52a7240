using System.Globalization;

namespace Tessaroon.Client;

/// <summary>What the whole client shares: versions, addresses, the state of the start-up, names of settings.</summary>
public static partial class GlobalConstants
{
    public const string PackageName = "com.tessaroon.game";
    public const string UICameraName = "UICamera";
    public const string ZoneId = "1";
    public const string ZoneName = "1";

    /// <summary>The number of bytes that stand before the content of an asset bundle.</summary>
    public const int EncryptionKey = 15;

    public const string abSuffix = AssetNames.ContainerSuffix;
    public const NumberStyles styleF = NumberStyles.AllowDecimalPoint;

    public const string SDKFirstLogin = nameof(SDKFirstLogin);
    public const string HasGetRewardVideo = nameof(HasGetRewardVideo);
    public const string CurrentRewardVideoType = nameof(CurrentRewardVideoType);
    public const string CurrentMineVideoTeam = nameof(CurrentMineVideoTeam);
    public const string HttpMethod = nameof(HttpMethod);
    public const string SHOW_FIRST_PAY = nameof(SHOW_FIRST_PAY);
    public const string SHOW_FIRST_PAY_GET_REWARD = nameof(SHOW_FIRST_PAY_GET_REWARD);

    private static readonly HostValues Values = new();

    public static CultureInfo cultureF => CultureInfo.InvariantCulture;

    public static string ServerId { get => Values.Get("1"); set => Values.Set(value); }
    public static string ClientVersion { get => Values.Get(""); set => Values.Set(value); }
    public static int AssetVersion { get => Values.Get(1); set => Values.Set(value); }
    public static int ExcelDataVersion { get => Values.Get(1); set => Values.Set(value); }
    public static int FileListVersion { get => Values.Get(1); set => Values.Set(value); }
    public static InitializeState initializeState { get => Values.Get(default(InitializeState)); set => Values.Set(value); }
    public static float HttpConnectTimeOut { get => Values.Get(0f); set => Values.Set(value); }
    public static float HttpTimeOut { get => Values.Get(10f); set => Values.Set(value); }
    public static string GloablPurchaseGUid { get => Values.Get("0"); set => Values.Set(value); }
    public static int inviteType { get => Values.Get(1); set => Values.Set(value); }

    /// <summary>A store is reviewing this version: everybody comes in as a guest, and the login shows no buttons.</summary>
    public static bool IsAudit { get => Values.Get(false); set => Values.Set(value); }

    /// <summary>The client runs in an editor. The game has none, so only a patch sets this.</summary>
    public static bool IsEditor { get => Values.Get(false); set => Values.Set(value); }

    /// <summary>The first loading is over. From then on the login window connects to another account or server instead of loading.</summary>
    public static bool isGameFinish { get => Values.Get(false); set => Values.Set(value); }

    /// <summary>A patch is loading the tutorial's battle ahead. The end of the first loading clears it.</summary>
    public static bool isBeforLoadGuideBattle { get => Values.Get(false); set => Values.Set(value); }

    /// <summary>An update has brought new bundles. A login window that opens again then loads the patch anew.</summary>
    public static bool isCodeReload { get => Values.Get(false); set => Values.Set(value); }

    /// <summary>An update has brought new table files, which <see cref="TableFiles.TakeUpdate"/> has not read yet.</summary>
    public static bool isExcelReload { get => Values.Get(false); set => Values.Set(value); }

    /// <summary>The camera of the map that is open.</summary>
    public static ScreenMoveCtl? ScreenMoveCtl { get => Values.Get<ScreenMoveCtl?>(null); set => Values.Set(value); }

    /// <summary>Where bought gems fly to, in world units.</summary>
    public static Vector2 MainGemPos { get => Values.Get(new Vector2(1.7f, 4.7f)); set => Values.Set(value); }

    public static float GetHttpTimeOut() => HttpTimeOut = GetSeconds("HTTP_TIMEOUT", HttpTimeOut);

    /// <summary>0 means no limit.</summary>
    public static float GetHttpConnectionTimeOut() => HttpConnectTimeOut = GetSeconds("HTTP_CONNECTION_TIMEOUT", HttpConnectTimeOut);

    /// <summary>A client setting that is a time. One that is no plain number is logged and counts as absent.</summary>
    public static float GetSeconds(string setting, float fallback)
    {
        if (ConfClientSetting.Get(setting) is not { } row) return fallback;
        if (float.TryParse(row.value, styleF, cultureF, out var seconds) && float.IsFinite(seconds)) return seconds;
        Log.Error($"The client setting {setting} is no plain number: \"{row.value}\"");
        return fallback;
    }
}
