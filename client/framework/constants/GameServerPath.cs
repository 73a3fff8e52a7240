namespace Tessaroon.Client;

/// <summary>The server environments that a build can be made for.</summary>
public static class GameServerPath
{
    public enum ServerPathType
    {
        Trunk = 1,
        Test = 2,
        TestIn = 3,
        JPTest = 4,
    }
}
