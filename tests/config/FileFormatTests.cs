namespace Tessaroon.Config.Tests;

public class FileFormatTests : TableTest
{
    private const string RailShowFile = "00000000 0800 5261696C53686F77 0200 01000000 FEFFFFFF 0200 0300C3A461 0000";

    [Fact]
    public void The_writer_makes_the_known_bytes()
    {
        Store(Packaged, ConfRailShow.Table, new ConfRailShow { sn = -2, railId = ["äa", ""] });

        Assert.Equal(RailShowFile.Replace(" ", ""), Convert.ToHexString(Inflated(Packaged["RailShow.bytes"])));
    }

    [Theory]
    [InlineData(RailShowFile, "-2:äa,")]
    [InlineData("78563412 0800 5261696C53686F77 0200 01000000 07000000 0000 FFFF", "7:")]
    [InlineData("00000000 0800 5261696C53686F77 0200 01000000 07000000 0300 0400615C6E62 0400615C6E62 0100FF", "7:a\nb,a\nb,\uFFFD")]
    [InlineData("00000000 0800 5261696C53686F77 0200 FFFFFFFF", "")]
    public void Known_bytes_give_their_rows(string hex, string rows)
    {
        Packaged["RailShow.bytes"] = Deflated(hex);

        ConfRailShow.Init();

        Assert.True(ConfRailShow.resLoaded);
        Assert.Equal(rows, string.Concat(ConfRailShow.array.Select(row => $"{row.sn}:{string.Join(',', row.railId)}")));
    }

    [Fact]
    public void Numbers_are_little_endian_and_any_byte_but_0_is_true()
    {
        var rs = new ReadStream(Convert.FromHexString("0200" + "0100000000010000" + "0000C03F" + "02005C6E"));

        Assert.Equal((true, false, (1L << 40) + 1, 1.5f), (rs.ReadBool(), rs.ReadBool(), rs.ReadLong(), rs.ReadFloat()));
        Assert.Equal("\\n", rs.ReadString(translate: false));
    }

    [Fact]
    public void Every_cell_of_every_table_survives_writing_and_loading()
    {
        var written = ConfFact.Tables.ToDictionary(table => table, table => Enumerable.Range(1, 5).Select(n => FullRow(table, n)).ToList());
        foreach (var (table, rows) in written)
        {
            Store(Packaged, table, rows);
        }

        ConfFact.Register();

        Assert.Empty(Log);
        Assert.Equal(207 + (5 * 2), Packaged.Count);
        Assert.All(written, pair => Assert.Equal(Cells(pair.Key, pair.Value), Cells(pair.Key, pair.Key.Rows)));
    }

    [Fact]
    public void A_single_file_tells_its_table_by_its_flag()
    {
        Store(Packaged, ConfKey.Table, Texts("", "a", "b", "c"));

        var (table, rows) = TableFile.Read(new MemoryStream(Packaged["Key1.bytes"]));

        Assert.Same(ConfKey.Table, table);
        Assert.Equal("c", Assert.Single(rows).Key);
    }

    [Theory]
    [InlineData("ä", 16_384)]
    [InlineData("\\n", 1)]
    public void A_cell_that_would_not_read_back_is_refused_with_its_place(string text, int times)
    {
        var row = new ConfKey { sn = "greeting", German = string.Concat(Enumerable.Repeat(text, times)) };

        var error = Assert.Throws<InvalidDataException>(() => Store(Packaged, ConfKey.Table, row));

        Assert.StartsWith("Key, row greeting, column German:", error.Message);
    }

    private static IEnumerable<object?> Cells(ITable table, IEnumerable<IConfRow> rows) =>
        rows.SelectMany(row => table.Columns.Select(column => column.ValueIn(row)));

    private static IConfRow FullRow(ITable table, int number)
    {
        var row = (IConfRow)Activator.CreateInstance(table.RowType)!;
        foreach (var (index, field) in table.RowType.GetFields().Index())
        {
            var value = (number * 1000) + index;
            object[] choices =
            [
                value, (long)value << 33, value + 0.5f, value % 2 == 0, $"größe\n{value}",
                new[] { value, -1 }, new[] { value + 0.25f }, new[] { "", $"{value}" },
            ];
            field.SetValue(row, choices.Single(choice => choice.GetType() == field.FieldType));
        }

        return row;
    }
}
