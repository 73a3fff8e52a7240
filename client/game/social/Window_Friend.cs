namespace Tessaroon.Client;

/// <summary>The window of friends and invitations.</summary>
public static class Window_Friend
{
    public record struct Param(int type);
}
