namespace Tessaroon.Client;

/// <summary>Shows how far a window has loaded.</summary>
public interface ILoading
{
    void onLoading(float progress, string message);
}
