using System.Globalization;

namespace Tessaroon.Config;

/// <summary>Reads the value of a constant's row as a number or a list; an absent or malformed one gives 0 or an empty list.</summary>
public static class ConfigExtend
{
    public static int GetInteger(this ConfConstants? conf) => Read(conf, ToInteger);

    public static List<int> GetIntegerArr(this ConfConstants? conf) => Read(conf, text => text.Split(',').Select(ToInteger).ToList()) ?? [];

    public static List<string> GetStringArr(this ConfConstants? conf) => conf is null ? [] : [.. conf.value.Split(',')];

    internal static void LogMalformed(string key, Exception error) =>
        ConfigUtil.LogError($"获取constant失败,类型转换错误, key = {key} , exception =  {error.Message}");

    private static int ToInteger(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private static T? Read<T>(ConfConstants? conf, Func<string, T> convert)
    {
        if (conf is null) return default;

        try
        {
            return convert(conf.value);
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            LogMalformed(conf.sn, error);
            return default;
        }
    }
}
