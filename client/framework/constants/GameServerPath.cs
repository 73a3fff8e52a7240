namespace Tessaroon.Client;

/// <summary>The server environments that a build can be made for.</summary>
public static class GameServerPath
{
    // Until a deployment names its own, all of them are on this machine.
    private const string Content = "http://127.0.0.1";
    private const string Users = Content + ":8700";

    public enum ServerPathType
    {
        [ServerPathTypeValue(Users + "/UserServer/dwr/{0}", Content + "/trunk/{Platform}/{0}")] Trunk = 1,
        [ServerPathTypeValue(Users + "/TestUserServer/dwr/{0}", Content + "/test/{Platform}/{0}")] Test = 2,
        [ServerPathTypeValue(Users + "/UserServer/dwr/{0}", Content + "/testin/{Platform}/{0}")] TestIn = 3,
        [ServerPathTypeValue(Users + "/UserServer/dwr/{0}", "")] JPTest = 4,
    }
}
