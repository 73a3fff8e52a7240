namespace Tessaroon.Client;

/// <summary>Functions that the windows and models of every feature share.</summary>
public static partial class CommonUtil
{
    public static void ReSdkLogin() { }
}
