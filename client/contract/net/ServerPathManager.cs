/*
 * Builds a table from each environment type to its address templates on the first read, taking
 * them by reflection from the attribute on the enum's field. The indexer looks types up in that
 * table.
 */
using System.Reflection;
using static Tessaroon.Client.GameServerPath;

namespace Tessaroon.Client;

/// <summary>The table of server environments, for tools. The game itself gets its addresses from the lobby.</summary>
public sealed class ServerPathManager
{
    public static ServerPathManager Instance { get; } = new();

    public DicList<ServerPathType, ServerPathInfo> ServerPathDictionary => field ??= Build();

    public ServerPathInfo? this[ServerPathType type]
    {
        get
        {
            // An unknown type is logged here rather than thrown.
            if (!ServerPathDictionary.TryGetValue(type, out var row)) Log.Error($"未找到{type}对应的服务器地址");
            return row;
        }
    }

    private static DicList<ServerPathType, ServerPathInfo> Build()
    {
        var table = new DicList<ServerPathType, ServerPathInfo>();
        foreach (var type in Enum.GetValues<ServerPathType>())
        {
            // Each member of the enum must carry the attribute; one without it ends the whole
            // build with a null reference.
            var paths = typeof(ServerPathType).GetField($"{type}")!.GetCustomAttribute<ServerPathTypeValueAttribute>()!;
            table.Add(type, new(type, paths.ServerPath, paths.DownloadPath));
        }

        return table;
    }
}
