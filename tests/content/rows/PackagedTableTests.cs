using Tessaroon.Config;
using Tessaroon.Rows;

namespace Tessaroon.Content.Tests;

public class PackagedTableTests
{
    [Fact]
    public void The_client_loads_the_very_rows_that_the_server_plays_by()
    {
        var files = GameRows.Shipped.Files().ToDictionary(file => file.Name, file => file.Bytes);
        var log = new List<string>();
        ConfigUtil.OpenPackaged = name => files.TryGetValue(name, out var bytes) ? new MemoryStream(bytes) : null;
        ConfigUtil.ErrorLog = ConfigUtil.WarningLog = log.Add;

        ConfFact.ReloadConfig();

        Assert.Empty(log);
        Assert.All(ConfFact.Tables, table => Assert.Equal(Cells(table, GameRows.Shipped.Of(table.RowType)), Cells(table, table.Rows)));
        Assert.Equal(GameRows.Shipped.ValueOf(GameConstants.INIT_PEOPLE_LIMIT), GameConstants.INIT_PEOPLE_LIMIT.Value);
    }

    private static IEnumerable<object?> Cells(ITable table, IEnumerable<IConfRow> rows) =>
        rows.SelectMany(row => table.Columns.Select(column => column.ValueIn(row)));
}
