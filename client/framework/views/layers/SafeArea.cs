namespace Tessaroon.Client;

/// <summary>What a cut-out takes from the top and the bottom of the screen.</summary>
internal static class SafeArea
{
    public static Edges Insets => AppServices.Instance.Sdk is { } sdk && sdk.IsDriftScreen() ? Parse(sdk.SafeArea()) : default;

    /// <summary>Also from a device that does not call its screen cut.</summary>
    public static Edges Reported => AppServices.Instance.Sdk is { } sdk ? Parse(sdk.SafeArea()) : default;

    private static Edges Parse(string text)
    {
        if (text.Split('&') is [var upper, var lower] && int.TryParse(upper, out var top) && int.TryParse(lower, out var bottom))
            return new(0, top, 0, bottom);
        EngineLog.Error($"The safe area \"{text}\" is not two numbers");
        return default;
    }
}
