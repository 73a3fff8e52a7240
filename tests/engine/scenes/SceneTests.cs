namespace Tessaroon.Engine.Tests;

public class SceneTests : ContentTest
{
    private readonly ScenePlayer player;
    private readonly Hand hand;

    public SceneTests()
    {
        Write("Sample", """<Object name="Sample"><Card>Before</Card></Object>""");
        player = new ScenePlayer(new(typeof(SceneTests).Assembly), Assets);
        hand = new(Host, Input.MouseId);
    }

    [Fact]
    public void Leaving_a_scene_takes_away_all_that_it_made()
    {
        var before = Stage.ObjectCount;

        Assert.True(player.Show("test/sample"));
        player.Close();

        Assert.Equal(before, Stage.ObjectCount);
    }

    [Theory]
    [InlineData("test/smaple", "Did you mean 'test/sample'?")]
    [InlineData("test/broken", "GameAssets/Views/Nothing is missing")]
    public void A_scene_that_cannot_be_shown_says_why(string name, string message)
    {
        Assert.False(player.Show(name));
        Assert.Contains(message, Assert.Single(TakeErrors()));
    }

    [Fact]
    public void Reloading_shows_the_changed_files_and_tells_the_game()
    {
        var told = 0;
        DeveloperKeys.Install().ReloadAsked += () => told++;
        player.Show("test/sample");
        Write("Sample", """<Object name="Sample"><Card>After</Card></Object>""");

        hand.Strike(Key.R, KeyModifiers.Control);
        Host.Settle();

        Assert.Equal(("After", 1), (Assert.Single(Stage.FindAll<Text>()).Value, told));
    }

    [Theory]
    [InlineData(Key.F1, "Scene/Sample(Clone)/Card/Title</color>\nbox=\"0 0 300 200\"")]
    [InlineData(Key.F2, "60 frames a second")]
    public void A_developer_key_switches_its_note_on_and_off(Key key, string note)
    {
        player.Show("test/sample");
        hand.MoveTo(Hand.Middle(Stage.Find("Card")!));

        hand.Strike(key);
        Host.StepSeconds(1);
        Assert.Contains(note, Stage.Find("Note/Text")!.Get<Text>()!.Value);

        hand.Strike(key);
        Assert.Null(Stage.Find("Note"));
    }

    [Scene("test/sample")]
    private static void Sample(SceneContext scene)
    {
        scene.Show("Sample");
        _ = new SceneObject("Stray");
    }

    [Scene("test/broken")]
    private static void Broken(SceneContext scene) => scene.Show("Nothing");
}
