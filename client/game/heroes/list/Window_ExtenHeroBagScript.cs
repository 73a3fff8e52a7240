namespace Tessaroon.Client;

/// <summary>Shows how a bag has grown.</summary>
public static class Window_ExtenHeroBagScript
{
    public record struct Param(int oldNum, int newNum);
}
