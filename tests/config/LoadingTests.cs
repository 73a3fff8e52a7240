namespace Tessaroon.Config.Tests;

public class LoadingTests : TableTest
{
    [Fact]
    public void Each_downloaded_file_of_a_chain_takes_the_place_of_its_packaged_one()
    {
        Store(Packaged, ConfKey.Table, Texts("old", "a", "b", "c"));
        Store(Downloaded, ConfKey.Table, Texts("new", "a", "b"));

        ConfKey.Init();

        Assert.Equal(["new", "new", "old"], ConfKey.array.Select(row => row.English));
        Assert.Empty(Log);
    }

    [Fact]
    public void A_chain_ends_at_its_first_gap_and_the_first_row_with_a_key_wins()
    {
        Store(Packaged, ConfKey.Table, [.. Texts("first", "a", "A"), .. Texts("later", "a", "b", "c", "d", "e")]);
        Packaged.Remove("Key2.bytes");

        ConfKey.Init();

        Assert.Equal(["a first", "A first", "b later"], ConfKey.array.Select(row => $"{row.sn} {row.English}"));
        Assert.Equal(["<color=red>duplicate key: a</color>"], Log);
    }

    [Fact]
    public void A_patch_may_feed_a_table_with_files_that_it_loads_itself()
    {
        Store(Packaged, ConfKey.Table, Texts("new", "a", "b", "c"));

        ConfigUtil.LoadRes("Key1.bytes", ConfKey.OnLoadFile);
        Assert.Equal(["<color=red>invalid file: Key1.bytes, need: Key.bytes</color>"], Log);

        ConfigUtil.LoadRes("Key.bytes", ConfKey.OnLoadFile);
        Assert.Equal((3, true, 1), (ConfKey.array.Count, ConfKey.resLoaded, Log.Count));
    }

    [Fact]
    public void A_missing_file_is_logged_and_gives_a_loaded_empty_table()
    {
        ConfItem.Init();

        Assert.True(ConfItem.resLoaded);
        Assert.Contains("Item.bytes", Assert.Single(Log));
    }

    [Fact]
    public void Files_are_read_again_only_after_a_clear_and_held_rows_stay_as_they_were()
    {
        Store(Packaged, ConfAddTeam.Table, new ConfAddTeam(1, 50));
        ConfAddTeam.Init();
        Store(Downloaded, ConfAddTeam.Table, new ConfAddTeam(1, 70));
        ConfAddTeam.Init();
        var held = ConfAddTeam.Get(1)!;

        ConfAddTeam.Clear();
        Assert.Null(ConfAddTeam.Get(1));
        ConfAddTeam.Init();

        Assert.Equal((50, 70), (held.addPrice, ConfAddTeam.Get(1)!.addPrice));
    }

    [Fact]
    public void A_reload_is_announced_to_every_listener_and_reported_once()
    {
        var heard = 0;
        Action broken = () => throw new InvalidOperationException();
        Action counting = () => heard++;
        ConfFact.Reloaded += broken;
        ConfFact.Reloaded += counting;

        ConfFact.ReloadConfig();
        ConfFact.Reloaded -= broken;
        ConfFact.Reloaded -= counting;

        Assert.Equal((1, true, false), (heard, ConfFact.IsReloadCompleted(), ConfFact.IsReloadCompleted()));
    }

    [Theory]
    [InlineData(1, "AbtestBuckets")]
    [InlineData(50, "Constants")]
    [InlineData(130, "invitepicture")]
    [InlineData(134, "Key_NewCastle")]
    [InlineData(207, "Zombie")]
    public void Tables_stand_in_load_order_and_are_found_by_class_name(int place, string name)
    {
        Assert.Equal(name, ConfFact.totalList[place - 1]);
        Assert.Equal(name, ConfFact.GetTable("Conf" + name)!.Name);
        Assert.Null(ConfFact.GetTable(name));
    }

    [Fact]
    public void Rows_that_another_thread_reads_appear_all_at_once_and_not_in_place_of_newer_ones()
    {
        Store(Packaged, ConfAddTeam.Table, new ConfAddTeam(1, 50));
        var (first, late) = (ConfAddTeam.Table.ReadFiles(), ConfAddTeam.Table.ReadFiles());
        Assert.Empty(ConfAddTeam.array);
        first();
        Assert.Equal(50, ConfAddTeam.Get(1)!.addPrice);

        Store(Downloaded, ConfAddTeam.Table, new ConfAddTeam(1, 70));
        ConfAddTeam.Table.Reload();
        late();
        Assert.Equal(70, ConfAddTeam.Get(1)!.addPrice);
    }

    [Fact]
    public void A_single_file_is_handed_over_inflated_or_with_404()
    {
        Downloaded["a"] = [0xFF];
        Packaged["a"] = Deflated("0102");
        var answers = new List<string>();

        foreach (var name in new[] { "a", "b" })
        {
            ConfigUtil.LoadRes(name, (file, bytes, code) => answers.Add($"{file} {bytes?.Length} {code}"));
        }

        Assert.Equal(["a 2 0", "b  404"], answers);
    }
}
