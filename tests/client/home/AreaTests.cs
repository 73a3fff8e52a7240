/*
 * Checks which areas of the city are open, which are won, and what the map shows for each
 * combination. Two shared models hold that state: the lock model takes a level, the monster model
 * a list of won areas. The tests set them before or after opening the city, let the host step so
 * that the scene catches up, and read names, pictures and active flags from the near group.
 */
namespace Tessaroon.Client.Tests;

public class AreaTests : CityTest
{
    private static HomeGridLockModel Locks => HomeGridLockModel.Instance;
    private static HomeGridMonsterModel Held => HomeGridMonsterModel.Instance;

    /// <summary>
    /// The level is not the area number: level 1 leaves area 2 as the first locked one, level 5
    /// leaves area 4. At level 10 it would be 9, beyond the locks 2 to 8 checked here, so the text
    /// must be hidden.
    /// </summary>
    [Theory]
    [InlineData(1, 2, "City Hall 4")]
    [InlineData(5, 4, "City Hall 6")]
    [InlineData(10, 9, null)]
    public void The_next_locked_area_names_the_level_that_opens_it(int level, int firstLocked, string? label)
    {
        Open();
        Locks.SetUnlockArea(level);
        Host.Step();

        var text = Near.Find<Text>("GridLockPos/LockText")!;
        Assert.Equal(label, text.SceneObject.Active ? text.Value : null);
        Assert.All(Enumerable.Range(2, 7), area => Assert.Equal(area >= firstLocked, Near.Find($"GridLockPos/GridLock{area}")!.Active));
        Assert.All(ConfBuildingDefaultSpace.array, plot => Assert.Equal(plot.areaId < firstLocked, Locks.IsUnlockGrid(plot.sn)));
    }

    [Fact]
    public void A_free_plot_is_only_offered_in_an_area_that_is_open_and_won()
    {
        Assert.Equal(0, Locks.GetCanBuildGrid(eBuildingGrid.Other));
        Locks.SetUnlockArea(1);
        Assert.Equal(0, Locks.GetCanBuildGrid(eBuildingGrid.Other));
        Win(0, 1);
        Assert.Equal(1008, Locks.GetCanBuildGrid(eBuildingGrid.Other));
    }

    [Fact]
    public void The_server_replaces_what_is_won_and_the_sign_moves_on_to_the_next_area()
    {
        Locks.SetUnlockArea(5);
        Win(0, 1);
        Open();
        Assert.Equal(["HomeZombieSign_Area_2"], Shown("HomeZombieSign"));
        Assert.Equal("PlotHeld", GroundOf(1013));

        Win(0, 1, 2);
        Assert.Equal(["HomeZombieSign_Area_3"], Shown("HomeZombieSign"));
        Assert.Empty(Shown("HomeZombie_Area_2"));
        Assert.NotEmpty(Shown("HomeZombie_Area_3"));
        Assert.Equal(("PlotForResources", "PlotLocked"), (GroundOf(1013), GroundOf(1019)));

        // Area 2 is missing from this list, so its plot 1013 falls back to the monsters: a new
        // list replaces the former one and is not added to it.
        Win(0, 1);
        Assert.True(Held.IsZombieGrid(1013));
    }

    /// <summary>
    /// Without area 1 the gap is at the very start, so 2 and 3 lay nothing; 1, 2 and 4 lay two
    /// pieces because 3 is missing.
    /// </summary>
    [Theory]
    [InlineData(0, 2, 3)]
    [InlineData(2, 1, 2, 4)]
    [InlineData(4, 1, 2, 3, 4, 5)]
    public void Rails_reach_as_far_as_the_open_areas_are_won_without_a_gap(int pieces, params int[] won)
    {
        Locks.SetUnlockArea(6);
        Open();

        Win(won);

        var laid = Near.Find("Near_Bg/RailContainer")!.Transform.Children.ToArray().Where(piece => piece.SceneObject.Active);
        Assert.Equal(Enumerable.Range(1, pieces).Select(piece => $"Rail{piece}"), laid.Select(piece => piece.SceneObject.Name));
    }

    [Fact]
    public void Free_plots_of_different_kinds_look_different()
    {
        Locks.SetUnlockArea(1);
        Win(0, 1);
        Open();

        Assert.Distinct(((int[])[1002, 1003, 1004, 1008]).Select(GroundOf));
    }

    [Fact]
    public void The_next_player_inherits_no_areas()
    {
        Locks.SetUnlockArea(10);
        Win(0, 1);

        Session.End();

        Assert.Equal((0, true), (Locks.UnlockArea, Held.IsZombieGrid(1001)));
    }

    [Fact]
    public void A_plot_tells_its_owner_of_each_tap_and_the_guide_of_the_first()
    {
        Open();
        var heard = "";
        var plot = Near.Find<HomeGrid>("ScenePos/Pos1006")!;
        plot.SetData(1006, _ => heard += "owner ");
        // The owner's callback stays for both taps, while the guide's is used up by the first and
        // runs after the owner's.
        plot.AddClickCallBack(() => heard += "guide ");

        Hand.Tap(plot.SceneObject);
        Hand.Tap(plot.SceneObject);

        Assert.Equal("owner guide owner ", heard);
    }

    private static string GroundOf(int plot) => Path.GetFileName(Near.Find<PlotGround>($"ScenePos/Pos{plot}/Wasteland")!.Sprite!.Name);

    /// <summary>
    /// Looks at direct children only. HomeZombieSign and HomeZombie_Area_2 begin alike, but neither
    /// is a prefix of the other, so signs and monsters are not mixed up.
    /// </summary>
    private static string[] Shown(string prefix) =>
    [
        .. Near.Find("ZombieContainer")!.Transform.Children.ToArray().Select(child => child.SceneObject)
            .Where(each => each.Active && each.Name.StartsWith(prefix, StringComparison.Ordinal)).Select(each => each.Name),
    ];

    private void Win(params int[] areas)
    {
        Held.ParseUnLockBlock(new() { info = [.. areas.Select(area => new DUnlockBlock { blockId = area, stageId = 9000 + area })] });
        Host.StepFrames(2);
    }
}
