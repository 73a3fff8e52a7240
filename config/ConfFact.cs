namespace Tessaroon.Config;

/// <summary>The list of all tables in load order, and what is done to all of them at once.</summary>
public static class ConfFact
{
    private const string ClassPrefix = "Conf";

    // A table's class is first touched when the table is asked for, so that start-up pays for eight tables and not for all.
    private static readonly Dictionary<string, Func<ITable>> ByClassName =
        TableList.InLoadOrder.ToDictionary(entry => ClassPrefix + entry.Name, entry => entry.Find);

    /// <summary>Raised after <see cref="ReloadConfig"/>: whoever grouped or copied rows does so again.</summary>
    public static event Action? Reloaded;

    public static IReadOnlyList<string> totalList { get; } = Array.ConvertAll(TableList.InLoadOrder, entry => entry.Name);

    public static IReadOnlyList<string> segmentList => TableList.Segmented;

    public static bool reloadStarted { get; private set; }

    /// <summary>Every table, in load order.</summary>
    public static IEnumerable<ITable> Tables => TableList.InLoadOrder.Select(entry => entry.Find());

    /// <summary>The tables that the start window needs, in the order in which start-up loads them.</summary>
    public static IReadOnlyList<ITable> EarlyTables =>
    [
        ConfKey.Table, ConfClientSetting.Table, ConfLoadData.Table, ConfGameLanguage.Table,
        ConfLanguageMapping.Table, ConfConstants.Table, ConfMopubVideoAD.Table, ConfBuilding.Table,
    ];

    public static ITable? GetTable(string className) => ByClassName.GetValueOrDefault(className)?.Invoke();

    public static void Register()
    {
        foreach (var table in Tables) table.Init();
    }

    public static bool ResLoaded() => Tables.All(table => table.resLoaded);

    public static void ReloadConfig()
    {
        foreach (var table in Tables) table.Reload();

        reloadStarted = true;
        foreach (var listener in Delegate.EnumerateInvocationList(Reloaded))
        {
            try
            {
                listener();
            }
            catch (Exception error)
            {
                ConfigUtil.LogError($"{listener.Method.DeclaringType?.Name}.{listener.Method.Name} failed after a table reload: {error}");
            }
        }
    }

    /// <summary>True once after each reload, as soon as every table is loaded.</summary>
    public static bool IsReloadCompleted()
    {
        if (!reloadStarted || !ResLoaded()) return false;

        reloadStarted = false;
        return true;
    }

    internal static string NameOf(Type rowType) => rowType.Name[ClassPrefix.Length..];
}
