/*
 * Holds a debug switch and small helpers that convert times, hash and tidy texts and map key
 * numbers. Assert and DebugBreak act only while isDebug is on; the conversions don't look at it.
 */
using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;
using System.Text;

namespace Tessaroon.Client;

/// <summary>Small conversions of times, texts and keys.</summary>
public static partial class SysUtil
{
    private static readonly HostValues Values = new();

    public static bool isDebug { get => Values.Get(true); set => Values.Set(value); }

    public static void Assert(bool val, string msg)
    {
        // A failed check is only logged, and stops only under an attached debugger; the caller
        // then goes on.
        if (!isDebug || val) return;
        Log.Error("assert failed:\n" + msg);
        DebugBreak();
    }

    public static void DebugBreak()
    {
        if (isDebug && Debugger.IsAttached) Debugger.Break();
    }

    public static string CreateGUID() => Guid.NewGuid().ToString("N");

    /// <summary>
    /// Zero is caught before the division, which drops the remainder: 16 gives 62, and 2000 gives
    /// 0.
    /// </summary>
    public static int MilliSecToFps(long time) => (int)time == 0 ? 0 : 1000 / (int)time;

    public static long FpsToMilliSec(int fps) => fps == 0 ? 0 : 1000 / fps;

    public static long TickToMilliSec(long tick) => tick / TimeSpan.TicksPerMillisecond;

    public static long MilliSecToTick(long time) => time * TimeSpan.TicksPerMillisecond;

    public static float MilliSecToSec(long ms) => ms / 1000f;

    public static long SecToMilliSec(float s) => (long)(s * 1000);

    public static string GetAddr(string ip, int port) => $"{ip}:{port}";

    public static string GetMD5Str(string str) => Convert.ToHexStringLower(MD5.HashData(Encoding.ASCII.GetBytes(str)));

    /// <summary>
    /// Reads from the stream's current position to its end and leaves it open there.
    /// </summary>
    public static string GetMD5Str(Stream stream) => Convert.ToHexStringLower(MD5.HashData(stream));

    public static Key TransKeyToKeyCode(int key) => (Key)key;

    public static int TransKeyCodeToKey(Key code) => (int)code;

    /// <summary>
    /// Trimming comes before the replacements, so outer blanks vanish while inner ones become
    /// underscores: " Max-HP 1 " gives "max_hp_1".
    /// </summary>
    public static string GetPureStr(string txt) => txt.ToLowerInvariant().Trim().Replace('\t', '_').Replace(' ', '_').Replace('-', '_');

    public static bool StrPureEqual(string txt1, string txt2) => GetPureStr(txt1) == GetPureStr(txt2);

    /// <summary>
    /// Null and empty texts give false.
    /// </summary>
    public static bool DetectEnterKeyInStr(string? str) => str is [.., '\n'];

    /// <summary>
    /// A whole run of line ends goes, not just one: "a\r\n\n" gives "a".
    /// </summary>
    [return: NotNullIfNotNull(nameof(str))]
    public static string? RmEnterKeyInStr(string? str) => str?.TrimEnd('\n', '\r');

    public static SceneObject CreateEmptySceneObj(string name) => new(name);
}
