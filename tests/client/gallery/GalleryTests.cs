namespace Tessaroon.Client.Tests;

/// <summary>A visitor with one finger. Any logged error fails a test.</summary>
public class GalleryTests : EngineTest
{
    private readonly PackedAssets assets = new(ContentFolders.Data);
    private readonly ScenePlayer player;

    public GalleryTests() => player = new(new(typeof(GalleryFront).Assembly), assets);

    [Fact]
    public void Every_card_opens_its_page_and_both_ways_lead_back()
    {
        Show("gallery");
        var pages = player.Catalogue.Names.Where(name => name.StartsWith("gallery/", StringComparison.Ordinal)).ToList();
        Assert.NotEmpty(pages);

        foreach (var page in pages)
        {
            Visit(page);
            Tap(Stage.Find("Close")!);
            Assert.Equal((page, "gallery"), (page, player.Current));
            Visit(page);
            Hand.Strike(Key.Escape);
            Host.Step();
            Assert.Equal((page, "gallery"), (page, player.Current));
        }
    }

    [Fact]
    public void The_queue_of_the_tips_page_brings_its_pop_ups_in_turn()
    {
        Show("gallery/tips");
        Tap(Stage.Find("Queue")!);

        foreach (var window in new[] { WindowType.Window_GetDiamond, WindowType.Window_AllianceWarResults, WindowType.Window_Rate })
        {
            Host.StepUntil(() => WindowManager.IsOpen(window));
            Hand.Strike(Key.Escape);
        }

        Host.StepUntil(() => !ScreenManager.IsOpen(ScreenType.HOME_SCREEN));
    }

    [Theory]
    [InlineData("building", "Finish", "City Hall level 6")]
    [InlineData("bag", "Place1", "Coffee")]
    [InlineData("controls", "Tea", "Tea, coming right up.")]
    [InlineData("controls", "Fried", "One egg, fried.")]
    [InlineData("controls", "Pay", "1010")]
    [InlineData("figures", "Actor", "walk")]
    [InlineData("layout", "More", "11")]
    [InlineData("tips", "Summon", "Town crier")]
    [InlineData("tips", "Blue", "Keep forging")]
    public void A_tap_is_answered(string page, string target, string answer)
    {
        Show($"gallery/{page}");
        Assert.DoesNotContain(answer, Words());

        Tap(Stage.Find(target)!);
        Host.StepSeconds(1);

        Assert.Contains(answer, Words());
    }

    [Theory]
    [InlineData("art")]
    [InlineData("bag")]
    [InlineData("figures")]
    [InlineData("effects")]
    public void Every_tab_and_choice_shows_something_else(string page)
    {
        Show($"gallery/{page}");
        var toggles = Stage.FindAll<Toggle>().ToList();

        var looks = toggles.Select(toggle =>
        {
            Tap(toggle.SceneObject);
            return string.Join(' ', Stage.FindAll<Graphic>().Where(each => each.IsRunning).Select(each => each switch
            {
                ParticleEmitter => each.SceneObject.Path,
                Figure figure => figure.Data!.Name,
                Image { Name: "Icon" or "Picture" } image => image.Sprite?.Name,
                _ => null,
            }).OfType<string>());
        });

        Assert.Equal(toggles.Count, looks.Distinct().Count());
    }

    [Fact]
    public void Every_key_sounds_and_the_music_ends_with_the_page()
    {
        Show("gallery/sounds");
        Tap(Stage.Find("Battle")!);

        foreach (var source in Stage.FindAll<SoundSource>().FindAll(source => source.Get<Button>() is not null))
        {
            Hand.Tap(source.SceneObject);
            Assert.Contains(Speaker.Playing, playback => playback.Clip == source.Clip);
        }

        Assert.Contains(Speaker.Playing, playback => playback is { Loop: true, Volume: 0.7f });
        Hand.Strike(Key.Escape);
        Assert.DoesNotContain(Speaker.Playing, playback => playback is { Loop: true, IsOver: false });
    }

    public override void Dispose()
    {
        player.Close();
        assets.Dispose();
        base.Dispose();
    }

    private static List<string> Words() => [.. Stage.FindAll<Text>().Where(text => text.IsRunning).Select(text => text.Value)];

    private void Show(string scene)
    {
        Assert.True(player.Show(scene));
        Host.Settle();
    }

    private void Visit(string page)
    {
        Host.StepSeconds(1);
        var card = Stage.Find(each => each.Name == page)!;
        card.GetAbove<ScrollView>()!.VerticalPosition = card.Transform.SiblingIndex < 16 ? 1 : 0;
        Tap(card);
        Host.StepSeconds(0.5f);
        Assert.Equal(page, player.Current);
    }

    private void Tap(SceneObject target)
    {
        Hand.Tap(target);
        Host.StepFrames(2);
    }
}
