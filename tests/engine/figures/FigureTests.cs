/*
 * Plays a small figure, written in the text format of FigureData, and checks its pose, its events,
 * its drawing and the parser's messages. The constructor builds the figure from Text with no
 * fading and collects cues and ended moves in the list heard. Most tests then play a move, step
 * the host and compare the place of the hand bone. The move idle runs without a call to Play, so a
 * test that plays nothing still sees the hips rise. Tests about loading use a SlowStore, which
 * must be in place before the pictures are requested.
 */
namespace Tessaroon.Engine.Tests;

public class FigureTests : EngineTest
{
    /// <summary>
    /// At rest the hand is at (0, 150): the arm starts at the hips, (0, 100), and its turn of 90
    /// degrees points the 50 units upwards. Keys replace the resting value and are not added to it,
    /// so idle after a quarter of a second has the hips at 125 and the hand at 175. Many expected
    /// numbers below hang on these values.
    /// </summary>
    private const string Text = """
        bone hips at 0 100
        bone arm in hips turn 90
        bone hand in arm at 50 0   # straight above the hips
        slot body on hips
          picture Square
        slot sleeve on arm
          mesh Square
            point 0 0
            point 50 0 hand 1
            point 20 10 arm 1 hand 3
            triangles 0 1 2
        move idle 1 loops
          y hips 0: 100, 1: 200
          cue step at 0
          cue step at 0.5
        move point 0.5
          turn arm 0: 0
          cue done at 0.5
        move reach 1
          x hand 0: 90
          show body 0: Square, 0.5: none
        """;

    private readonly Figure figure;
    private readonly List<string> heard = [];

    public FigureTests()
    {
        figure = new SceneObject("Figure").Add(new Figure { Data = Parse(Text), Mix = 0 });
        figure.Cued += (_, name) => heard.Add(name);
        figure.MoveEnded += track => heard.Add($"end of {track.Move!.Name}");
    }

    /// <summary>
    /// The higher track turns the arm to 0, which puts the hand 50 to the right of the hips, while
    /// idle below keeps lifting them to 125. After Stop the arm is at 90 again without another
    /// step, as Mix is 0.
    /// </summary>
    [Fact]
    public void A_higher_track_takes_only_the_bones_that_it_has_keys_for()
    {
        figure.Play("point", track: 1);
        Host.StepSeconds(0.25f);
        AssertHand(50, 125);
        figure.Stop(track: 1);
        AssertHand(0, 175);
    }

    /// <summary>
    /// The move point ends at 0.5 and idle starts in the same instant, so its cues come at 0.5 and
    /// 1.0. Its round ends at 1.5, and the cue at 0 of the next round follows directly.
    /// </summary>
    [Fact]
    public void Cues_and_ends_come_once_in_each_round_and_the_next_move_follows()
    {
        figure.Play("point", then: "idle");
        Host.StepSeconds(1.75f);
        Assert.Equal(["done", "end of point", "step", "step", "end of idle", "step"], heard);
    }

    [Fact]
    public void Moves_fade_into_each_other_without_a_jump_even_when_interrupted()
    {
        figure.Mix = 0.3f;
        Host.Step();
        // Each move is interrupted after 0.1 of its 0.3 seconds of fading, so the next one starts
        // from a mixture. The hand must stand still at the moment of Play and still have moved a
        // little by the next interruption.
        foreach (var move in new[] { "point", "reach", "point" })
        {
            var before = figure.PositionOf("hand")!.Value;
            figure.Play(move);
            AssertHand(before.X, before.Y);
            Host.StepSeconds(0.1f);
            Assert.InRange(Vector2.Distance(before, figure.PositionOf("hand")!.Value), 1, 40);
        }

        // Now the last fade is over. The move point has no key for the hips, so they are back at
        // their resting height of 100.
        Host.StepSeconds(0.3f);
        AssertHand(50, 100);
    }

    [Fact]
    public void A_frozen_figure_holds_its_pose()
    {
        Host.StepSeconds(0.25f);
        figure.Frozen = true;
        Host.StepSeconds(2);
        AssertHand(0, 175);
    }

    [Fact]
    public void A_mesh_follows_its_bones_by_weight_and_a_hidden_slot_is_neither_drawn_nor_hit()
    {
        Assert.True(figure.Hits(new(0, 100)));
        figure.Play("reach");
        Host.StepSeconds(0.6f);
        // The first point stays with the arm and the second follows the hand, which reach moves
        // from 50 to 90 along the arm. The third rests at (-10, 120); the arm would leave it there
        // and the hand would take it to 160. With weights 1 and 3 that gives 120 / 4 + 160 x 3 / 4
        // = 150. The body is hidden from 0.5 on and adds no vertices.
        Vector2[] expected = [new(0, 100), new(0, 190), new(-10, 150)];
        Assert.Equal(expected, Painter.Frame.Vertices.Select(vertex => Vector2.Round(vertex.Position)).Distinct());
        Assert.False(figure.Hits(new(30, 100)));
    }

    [Fact]
    public void An_unknown_move_is_logged_and_the_old_one_goes_on()
    {
        Assert.False(figure.Play("dance"));
        Assert.Contains("dance", Assert.Single(TakeErrors()));
        Assert.Equal("idle", figure.Track(0).Move!.Name);
    }

    [Theory]
    [InlineData("bone b in nobody", 2, "nobody")]
    [InlineData("bone a", 2, "twice")]
    [InlineData("bone b at 1", 2, "at 1")]
    [InlineData("picture Square", 2, "below a slot")]
    [InlineData("slot s on a\nmesh Square\npoint 0 0\ntriangles 0 0 1", 5, "no point 1")]
    [InlineData("slot s on a\nmesh Square\npoint 0 0 a 0", 4, "weights")]
    [InlineData("move m 0", 2, "seconds")]
    [InlineData("move m 1\n\nturn a 0: fast", 4, "fast")]
    [InlineData("slot s on a\nmove m 1\nshow s 0: Hat", 4, "Hat")]
    [InlineData("wiggle a", 2, "wiggle")]
    public void A_mistake_names_file_and_line(string lines, int line, string named)
    {
        var message = Assert.Throws<FormatException>(() => Parse("bone a\n" + lines)).Message;
        Assert.StartsWith($"doll.figure:{line}: ", message);
        Assert.Contains(named, message);
    }

    [Fact]
    public void A_missing_picture_is_named_and_the_rest_is_drawn()
    {
        figure.Data = Parse("bone a\nslot hat on a\npicture Hat\nslot body on a\npicture Square");
        Host.Settle();
        Assert.StartsWith("doll.figure:3: ", Assert.Single(TakeErrors()));
        Assert.Equal(4, Painter.Frame.Vertices.Count);
    }

    /// <summary>
    /// At x 9000 the figure is off the screen, so its waiting pictures must not hold back the
    /// frame.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(9000, true)]
    public void A_frame_is_not_whole_while_a_figure_on_the_screen_waits_for_its_pictures(float x, bool isWhole)
    {
        using var store = new SlowStore();
        figure.Data = Dressed();
        figure.Transform.LocalPosition = new(x, 0);
        Host.Step();
        Assert.Equal(isWhole, Atlas.HasShownAll);
        Host.Settle();
        Host.Step();
        Assert.True(Atlas.HasShownAll);
    }

    [Fact]
    public void A_figure_comes_whole_even_if_its_pictures_join_the_atlas_in_several_frames()
    {
        using var store = new SlowStore();
        figure.Data = Dressed();
        // The loop stops at the first frame that draws anything, and that frame must already hold
        // all three pictures. The limit turns a figure that never comes into a failed count
        // instead of an endless wait.
        for (var frame = 0; frame < 1000 && Painter.Frame.Vertices.Count == 0; frame++)
        {
            Thread.Sleep(1);
            Host.Step();
        }

        Assert.Equal(3 * 4, Painter.Frame.Vertices.Count);
    }

    [Fact]
    public void A_figure_that_was_placed_ahead_is_there_in_its_first_frame()
    {
        using var store = new SlowStore();
        var data = Dressed();
        // Placing is asked for frame after frame until it succeeds, before the figure gets the
        // data; one step is then enough.
        Host.StepUntil(data.TryPlace);
        figure.Data = data;
        Host.Step();
        Assert.Equal(3 * 4, Painter.Frame.Vertices.Count);
    }

    [Fact]
    public void Playing_allocates_nothing()
    {
        // The listeners of the shared figure build strings and grow a list, which would count as
        // allocations, so a figure without listeners takes its place.
        figure.SceneObject.DestroyNow();
        new SceneObject("Unheard").Add(new Figure { Data = Parse(Text) });
        Assert.Equal(0, Host.BytesOfFrames());
    }

    private static FigureData Dressed()
    {
        var file = Sprite.FromPixels("Coat", 8, 8, new byte[8 * 8 * 4]).EncodePng();
        const string Lines = "bone a\nslot coat on a\npicture Coat\nslot hat on a\npicture Hat\nslot shoe on a\npicture Shoe";
        return FigureData.Parse(Lines, "doll.figure", name => Sprite.FromEncoded(name, file));
    }

    /// <summary>
    /// Square is the one name that gives a picture; another name gives null, which the parser must
    /// report with its line.
    /// </summary>
    private static FigureData Parse(string text) =>
        FigureData.Parse(text, "doll.figure", name => name == "Square" ? Sprite.FromPixels(name, 8, 8, new byte[8 * 8 * 4]) : null);

    private void AssertHand(float x, float y) => Assert.Equal(0, Vector2.Distance(new(x, y), figure.PositionOf("hand")!.Value), 0.01f);
}
