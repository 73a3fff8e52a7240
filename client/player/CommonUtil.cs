namespace Tessaroon.Client;

/// <summary>Functions that the windows and models of every feature share.</summary>
public static partial class CommonUtil
{
    public static Colour GetColorFromHtml(string html) => Colour.TryParse(html, out var colour) ? colour : Colour.White;

    public static void ReSdkLogin() { }

    public static string GetLanguageFromSDK() => "en";
}
