namespace Tessaroon.Config.Tests;

public class LookUpTests : TableTest
{
    [Theory]
    [InlineData("cardScale", 1, 2)]
    [InlineData("star", "3", 3)]
    [InlineData("name", 5, 1)]
    [InlineData("star", 9, 0)]
    [InlineData("Star", 3, 0)]
    [InlineData("name", null, 0)]
    public void A_search_by_column_gives_the_first_match_or_an_empty_row(string column, object? value, int sn)
    {
        ConfTroops.Table.Fill(
        [
            new ConfTroops { sn = 1, name = "5" },
            new ConfTroops { sn = 2, cardScale = 1 },
            new ConfTroops { sn = 3, cardScale = 1, star = 3 },
        ]);

        Assert.Equal(sn != 0, ConfTroops.GetConfig(column, value, out var row));
        Assert.Equal(sn, row.sn);
    }

    [Fact]
    public void An_absent_text_key_finds_nothing() => Assert.Null(ConfKey.Get(null));

    [Theory]
    [InlineData("Atk +{$Attack}", "Atk +120")]
    [InlineData("{$Rate:p0} and {$Rate:%1,3} and {$Attack:f2}", "50% and 50.0% and 120.00")]
    [InlineData("{$Teams[0].addPrice} {$Teams[1].addPrice} {$missing}", "70 {$Teams[1].addPrice} {$missing}")]
    [InlineData("{$Attack:x} {$Attack:f} {$Attack:f999999999} {$Name:f1}", "120 120 120 Basko")]
    public void Placeholders_are_filled_where_they_can_be_read(string content, string filled)
    {
        var source = new { Attack = 120, Rate = 0.5f, Name = "Basko", Teams = new[] { new ConfAddTeam(1, 70) } };

        Assert.Equal(filled, ConfigUtil.Format(source, content));
    }

    [Theory]
    [InlineData("skill3", 7)]
    [InlineData("skill5", 0)]
    public void A_column_is_read_by_its_name(string name, int value) =>
        Assert.Equal(value, ConfigUtil.GetFieldValue<int>(new ConfArtifacts { skill3 = 7 }, name));
}
