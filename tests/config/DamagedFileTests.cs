namespace Tessaroon.Config.Tests;

public class DamagedFileTests : TableTest
{
    private const string Header = "00000000 0800 5261696C53686F77 0200";

    [Theory]
    [InlineData("00000000 0300 4B6579 0200 00000000", "invalid file flagKey")]
    [InlineData("00000000 0800 5261696C53686F77 0300 00000000", "col cnt invalid3 : 2")]
    [InlineData("", "stream read out of bound")]
    [InlineData(Header + "02000000 09000000 0000 0A00", "stream read out of bound")]
    [InlineData(Header + "01000000 09000000 FFFF", "stream read out of bound")]
    [InlineData(Header + "01000000 09000000 0100 FFFF", "stream read out of bound")]
    public void A_damaged_download_falls_back_to_the_packaged_copy(string hex, string cause)
    {
        Downloaded["RailShow.bytes"] = Deflated(hex);
        Store(Packaged, ConfRailShow.Table, new ConfRailShow { sn = 1 });

        ConfRailShow.Init();

        Assert.True(ConfRailShow.resLoaded);
        Assert.Equal([1], ConfRailShow.dic.Keys);
        Assert.Equal($"read binary file error1 exceldata/RailShow.bytes {cause}", Assert.Single(Log));
    }

    [Fact]
    public void A_download_that_cannot_be_opened_falls_back_too()
    {
        ConfigUtil.OpenDownloaded = _ => throw new UnauthorizedAccessException();
        Store(Packaged, ConfRailShow.Table, new ConfRailShow { sn = 1 });

        ConfRailShow.Init();

        Assert.Single(ConfRailShow.array);
    }

    [Fact]
    public void A_chain_with_a_damaged_link_falls_back_as_a_whole()
    {
        Store(Packaged, ConfKey.Table, Texts("old", "a", "b", "c"));
        Store(Downloaded, ConfKey.Table, Texts("new", "x", "a", "b", "c"));
        Downloaded["Key1.bytes"] = [0xFF, 0xFF];

        ConfKey.Init();

        Assert.Equal(["a old", "b old", "c old"], ConfKey.array.Select(row => $"{row.sn} {row.English}"));
    }

    [Fact]
    public void A_table_without_a_good_copy_keeps_its_rows_and_spoils_no_other()
    {
        Store(Packaged, ConfRailShow.Table, new ConfRailShow { sn = 1 });
        ConfFact.Register();
        Packaged["RailShow.bytes"] = Deflated(Header + "02000000 09000000 0000");
        Store(Packaged, ConfZombie.Table, new ConfZombie { sn = 2 });

        ConfFact.ReloadConfig();

        Assert.Equal([1], ConfRailShow.dic.Keys);
        Assert.NotNull(ConfZombie.Get(2));
        Assert.False(ConfFact.IsReloadCompleted());
    }

    [Fact]
    public void A_file_cut_anywhere_loads_whole_or_not_at_all()
    {
        Store(Packaged, ConfItem.Table, Enumerable.Range(1, 9).Select(sn => new ConfItem { sn = sn, name = $"item {sn}", p1 = [sn] }));
        var stored = Packaged["Item.bytes"];
        var plain = Inflated(stored);

        foreach (var cut in Cuts(stored).Concat(Cuts(plain).Select(Deflated)))
        {
            Packaged["Item.bytes"] = cut;
            ConfItem.Clear();
            ConfItem.Init();
            Assert.Equal(ConfItem.resLoaded ? 9 : 0, ConfItem.array.Count);
        }

        Assert.True(Log.Count > plain.Length);
    }

    [Fact]
    public void Random_damage_never_raises_and_never_reserves_what_the_file_does_not_hold()
    {
        Store(Packaged, ConfSkill.Table, new ConfSkill { sn = 1, name = "name", skillDes = ["a", "b"], impactEnemy = [1, 2] });
        var stored = Packaged["Skill.bytes"];
        var random = new Random(7);
        for (var round = 0; round < 4000; round++)
        {
            var bytes = round % 4 == 0 ? [.. stored] : Inflated(stored);
            random.NextBytes(bytes.AsSpan(random.Next(bytes.Length - 2), 2));
            Packaged["Skill.bytes"] = round % 4 == 0 ? bytes : Deflated(bytes);
            var before = GC.GetAllocatedBytesForCurrentThread();

            ConfSkill.Table.Reload();

            // The first rounds also pay for what the runtime sets up for exceptions, and one after a collection for a new buffer of 64 KB.
            Assert.True(round < 50 || GC.GetAllocatedBytesForCurrentThread() - before < 110_000, $"round {round}");
        }

        Assert.InRange(Log.Count, 500, 3999);
    }

    [Fact]
    public void A_file_that_inflates_without_end_is_refused()
    {
        Packaged["RailShow.bytes"] = Deflated(new byte[40_000_000]);

        ConfRailShow.Init();

        Assert.Contains("inflates to", Assert.Single(Log));
    }

    private static IEnumerable<byte[]> Cuts(byte[] bytes) => Enumerable.Range(0, bytes.Length).Select(length => bytes[..length]);
}
