/*
 * Checks separate extras of the city: the gas balloon, the crowd of monsters, the camera panel and
 * the export of paths as table rows. Tests that depend on a player or a grown city set these up
 * before they open it. The export works on a small tree made by its test and needs no open city.
 */
namespace Tessaroon.Client.Tests;

public class CityExtraTests : CityTest
{
    [Fact]
    public void The_gas_balloon_shows_only_on_request_and_goes_when_its_cans_have_landed()
    {
        new MadeUpPlayer().LogIn();
        var city = Open();
        var balloon = Stage.Find("BuildingBalloonContainer")!.Find("SchoolBusGas")!;
        Assert.False(balloon.Active);
        city.ShowHomeGas(true);
        Assert.True(balloon.Active);

        ResourceHarvestManager.Instance.SetSummonTarget(Near);
        city.PlayGasonlineAnimation();
        Host.StepSeconds(5);

        Assert.False(balloon.Active);
    }

    /// <summary>
    /// The rows fit one side for each 22.5 degrees away from straight up: 45 degrees give 3, 90
    /// give 5 and 180 give 9. Facing right is the same side mirrored.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 5, true)]
    [InlineData(-1, 0, 5, false)]
    [InlineData(0, -1, 9, false)]
    [InlineData(1, 1, 3, true)]
    public void A_monster_faces_sixteen_ways(float x, float y, int side, bool mirrored)
    {
        Open();
        var monster = new HomeMonster(Near.Transform, ConfPersonPath.array[0]);

        monster.SetAnim(new(x, y));

        var shown = Assert.Single(monster.View.Find("Walk")!.Transform.Children.ToArray(), each => each.SceneObject.Active);
        Assert.Equal(($"{side}", mirrored), (shown.SceneObject.Name, shown.Scale.X < 0));
    }

    [Fact]
    public void The_crowd_of_monsters_keeps_those_whom_the_citizens_lose()
    {
        new MadeUpPlayer().LogIn();
        MadeUpCity.Grown();
        Open();
        var container = new SceneObject("Monsters", Near.Transform);

        new HomeMonsterMgr(container).OnOpen();

        Assert.Equal(ConfPersonPath.array.Count, container.Transform.ChildCount);
        Assert.True(Near.Find("PersonContainer")!.Transform.ChildCount < container.Transform.ChildCount);
    }

    [Fact]
    public void The_camera_panel_changes_the_live_camera_and_takes_nonsense_for_zero()
    {
        Open();
        CityTools.TuneCamera();

        Stage.Find("InputField_Value9")!.Get<TextInput>()!.Value = "3.5";
        Stage.Find("InputField_Value7")!.Get<TextInput>()!.Value = "fast";

        // The new upper limit of 3.5 also pulls the outer limit along, to 3.6, and text that is no
        // number becomes 0.
        var tuned = Camera.moveParam;
        Assert.Equal((3.5f, 3.6f, 0f), (tuned.scaleRange.Y, tuned.scaleOuterRange.Y, tuned.inertiaAccSpeed));
    }

    [Fact]
    public void Paths_are_copied_as_rows_without_what_is_switched_off()
    {
        var tool = new SceneObject("Tool");
        var path = new SceneObject("Path_7", tool.Transform).Transform;
        foreach (var name in (string[])["First", "Off", "Playstart"])
        {
            new SceneObject(name, path) { Active = name != "Off" }.Transform.LocalPosition = new Vector2(name.Length, -0.5f);
        }

        _ = new SceneObject("Path_8", tool.Transform);
        var export = tool.Add<PersonPathExport>();

        // Path 7 numbers its points from 700 and counts only active ones, so Playstart gets 701
        // and not 702. Each x is the length of the name, which tells the points apart.
        export.GeneratePoint();
        Assert.Equal("700\t5\t-0.5\t\r\n701\t9\t-0.5\t\r\n", Clipboard.Text);
        export.GeneratePath();
        // The second column is the index of Playstart among the points that are kept, here 1; the
        // empty path 8 gets 0.
        Assert.Equal("7\t1\t700,701\t\r\n8\t0\t\t\r\n", Clipboard.Text);
    }
}
