namespace Tessaroon.Engine.Tests;

public class ClipPlayerTests : EngineTest
{
    private readonly ClipPlayer player;
    private readonly Card card;
    private readonly List<string> heard = [];

    public ClipPlayerTests()
    {
        var root = new SceneObject("Deck");
        card = new SceneObject("Card", root.Transform).Add(new Card { Heard = heard });
        card.SceneObject.Add<Image>();
        Clip open = new()
        {
            Name = "Open",
            Tracks =
            [
                new() { Path = "Card", Field = "Scale", Keys = "0: 0, 1: 2 4" },
                new() { Path = "Card", Field = "Alpha", Keys = "0: 1, 1: 0" },
                new() { Path = "Card", Field = "Card.Phase", Keys = "0: 0, 1: 100" },
                new() { Path = "Card", Field = "Active", Keys = "0: true, 0.75: false" },
            ],
            Cues =
            [
                new() { Time = 0, Key = "begin" }, new() { Time = 0.5f, Key = "half" }, new() { Path = "Card", Call = "Turn", Number = 7 },
            ],
        };
        Clip glow = new()
        {
            Name = "Glow", Loops = true,
            Tracks = [new() { Path = "Card", Field = "Card.Phase", Keys = "0: 0, 0.5: 50" }],
            Cues = [new() { Time = 0, Key = "round" }],
        };
        player = root.Add(new ClipPlayer { Clips = [open, glow] });
        player.Cued += heard.Add;
        player.Ended += name => heard.Add($"end of {name}");
    }

    [Fact]
    public void A_clip_writes_its_fields_and_sets_off_each_cue_once_before_its_end()
    {
        player.Play("Open");
        Assert.Equal(Vector2.Zero, card.Transform.Scale);
        Host.StepSeconds(0.5f);
        Assert.Equal(2, card.Transform.Scale.Y, 0.001f);
        Assert.Equal(0.5f, card.Get<Image>()!.Colour.A, 0.001f);
        Assert.True(card.SceneObject.Active);
        Host.StepSeconds(1);
        Assert.Equal((100, false, false), (card.Phase, card.SceneObject.Active, player.IsPlaying));
        Assert.Equal(["begin", "half", "turn 7", "end of Open"], heard);
    }

    [Fact]
    public void A_clip_can_start_late_pause_and_stop()
    {
        player.Play("Open", from: 0.6f);
        Host.StepSeconds(0.1f);
        player.Pause();
        Host.StepSeconds(1);
        Assert.Equal(70, card.Phase, 0.01f);
        Assert.Empty(heard);

        player.Resume();
        Host.StepSeconds(0.25f);
        player.Stop();
        Host.StepSeconds(2);
        Assert.Equal(95, card.Phase, 0.01f);
        Assert.Empty(heard);
    }

    [Fact]
    public void The_start_clip_begins_anew_whenever_the_player_is_switched_on()
    {
        player.StartWith = "Glow";
        player.Play("Glow");
        Host.StepSeconds(1.2f);
        Assert.Equal(["round", "round", "round"], heard);
        player.Enabled = false;
        Host.StepSeconds(1);
        Assert.Equal(20, card.Phase, 0.01f);
        player.Enabled = true;
        Assert.Equal(("Glow", 0), (player.CurrentName, card.Phase));
    }

    [Fact]
    public void A_listener_that_plays_another_clip_takes_over_at_once()
    {
        player.Cued += key => _ = key == "begin" && player.Play("Glow");
        player.Play("Open");
        player.Unscaled = true;
        Host.Step(0.6f);
        Assert.Equal(["begin"], heard);
        Assert.Equal(("Glow", 0), (player.CurrentName, player.Position));
    }

    [Theory]
    [InlineData("Nobody", "Scale", "0: 1", "Nobody")]
    [InlineData("Card", "Text.Value", "0: 1", "Text.Value")]
    [InlineData("Card", "Card.Face", "0: 1", "Face")]
    [InlineData("Card", "Image.Colour", "0: 12", "12")]
    public void A_broken_track_is_named_once_and_the_others_play(string path, string field, string keys, string named)
    {
        ClipTrack[] tracks = [new() { Path = path, Field = field, Keys = keys }, new() { Field = "Rotation", Keys = "0: 0, 1: 90" }];
        player.Clips = [new() { Name = "Broken", Tracks = tracks }];
        player.Play("Broken");
        Host.StepSeconds(1);
        Assert.Contains(named, Assert.Single(TakeErrors()));
        Assert.Equal(90, player.Transform.Rotation);
    }

    [Fact]
    public void Playing_allocates_nothing()
    {
        player.Cued -= heard.Add;
        player.Play("Glow");
        Assert.Equal(0, Host.BytesOfFrames());
    }

    public sealed class Card : Component
    {
        public float Phase;

        public List<string> Heard { get; init; } = [];

        public void Turn(int number) => Heard.Add($"turn {number}");
    }
}
