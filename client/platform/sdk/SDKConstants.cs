namespace Tessaroon.Client;

/// <summary>The numbers that the platform's SDK knows.</summary>
public static class SDKConstants
{
    public const int EVENT_LEVEL_UP = 1002;
}
