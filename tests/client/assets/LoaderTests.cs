/*
 * Holds the tests that a loader must pass in whichever mode the subclass hands to the constructor,
 * which writes three small views and then starts the assets. Templates are asked for at once,
 * later or through callbacks. Callbacks add their answers to one list, and the host has to be
 * stepped or settled before that list is read.
 */
namespace Tessaroon.Client.Tests;

/// <summary>What both loaders must do alike.</summary>
public abstract class LoaderTests : AssetTest
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so the list starts empty every time.
    /// </summary>
    private readonly List<LoadAssetItem> heard = [];

    protected LoaderTests(LoadAssetMode mode)
    {
        WriteView("Coin", Coin);
        WriteView("Token", """<Image name="Large" sprite="tarot/Cat"/>""");
        // The tag is left open, so this view has a file that cannot be parsed, unlike "Nowhere",
        // which has no file.
        WriteView("Broken", "<Image");
        Start(mode);
    }

    /// <summary>
    /// Whichever way the first load goes, both ways must then answer with the same object, even
    /// when the name is spelt in another case.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_template_arrives_with_its_pictures_ready_and_is_the_same_each_time(bool later)
    {
        var template = later ? LoadLater("Token") : Load("Token");

        Assert.True(template!.Get<Image>()!.Sprite!.IsReady);
        Assert.True(Assets.HasAssetItem("TOKEN", AssetType.GameUI));
        Assert.Same(template, LoadLater("token"));
        Assert.Same(template, Load("token"));
    }

    [Fact]
    public void All_who_ask_for_an_asset_on_its_way_get_their_own_answer()
    {
        Assets.LoadOneAssetItemAsync<SceneObject>("token", AssetType.GameUI, heard.Add);
        Assets.LoadOneSpriteAsync(IconType.Token, AssetType.IconObjectDictionary, heard.Add);
        // The step gives the first two requests time to start, so that the third joins a load
        // under way and the direct load overtakes them all.
        Host.Step();
        Assets.LoadOneAssetItemAsync<SceneObject>("token", AssetType.GameUI, heard.Add);
        var template = Load("token");
        Host.Settle();

        // Two requests asked for the view, so its template is heard twice. The icon set shares the
        // word "token" but has another asset type, and must get an object of its own.
        Assert.Equal([template, template], heard.Where(item => item.AssetType == AssetType.GameUI).Select(item => item.Obj));
        Assert.NotNull(Assert.Single(heard, item => item.Obj != template).GetOneSprite(IconType.Token, "Coin"));
    }

    [Fact]
    public void A_cancelled_ended_or_failing_caller_does_not_touch_the_others()
    {
        var owner = new Lifetime();
        var unwanted = new List<LoadAssetItem>();
        Assets.LoadOneAssetItemAsync<SceneObject>("Coin", AssetType.GameUI, unwanted.Add, owner: owner);
        Assets.LoadOneAssetItemAsync<SceneObject>("Coin", AssetType.GameUI, unwanted.Add);
        // This caller stands before the one that is checked, so its exception would cost that one
        // its answer if it were not caught for each caller.
        Assets.LoadOneAssetItemAsync<SceneObject>("Coin", AssetType.GameUI, _ => throw new InvalidOperationException("Ouch"));
        Assets.LoadOneAssetItemAsync<SceneObject>("Coin", AssetType.GameUI, heard.Add);
        owner.End();
        // Each mention of unwanted.Add makes a new delegate, but delegates with the same target
        // and method are equal, so this one can be matched with the second request. The first
        // request is dropped by the end of its owner.
        Assets.CancelAsyncLoad("Coin", unwanted.Add);
        Host.Settle();

        Assert.Empty(unwanted);
        Assert.Single(heard);
        Assert.Contains("Ouch", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void Work_is_not_done_while_a_slow_caller_keeps_others_waiting_for_their_asset()
    {
        // Holding up the first callback for 30 ms may push the second answer into a later step.
        // Settle has to go on until that answer is given too.
        Assets.LoadOneAssetItemAsync<SceneObject>("Coin", AssetType.GameUI, _ => Thread.Sleep(30));
        Assets.LoadOneAssetItemAsync<SceneObject>("Coin", AssetType.GameUI, heard.Add);
        Host.Settle();
        Assert.Single(heard);
    }

    [Theory]
    [InlineData("Nowhere", "nowhere")]
    [InlineData("Broken", "broken.xml")]
    [InlineData("../Views/Coin", "leaves its folder")]
    public void What_cannot_be_loaded_is_named_and_answered_with_nothing(string view, string logged)
    {
        Assert.Null(LoadLater(view));
        Assert.Null(Load(view));
        // The errors of both loads are joined, so the name must turn up in at least one, however
        // many were logged.
        Assert.Contains(logged, string.Join('\n', TakeErrors()), StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>
    /// Case does not matter in the name. A null name, a name from another set or an undefined enum
    /// value gives null and no exception.
    /// </summary>
    [Theory]
    [InlineData(IconType.Token, "coin", true)]
    [InlineData(IconType.Token, "Nothing", false)]
    [InlineData(IconType.Token, null, false)]
    [InlineData(IconType.BabylonTower, "Coin", false)]
    [InlineData((IconType)9999, "Coin", false)]
    public void A_sprite_is_found_by_its_icon_type_or_is_quietly_none(IconType type, string? name, bool found) =>
        Assert.Equal(found, Assets.FindSprite(type, name) is not null);

    [Fact]
    public void A_batch_loads_each_type_as_what_it_is_and_leaves_out_what_is_loaded()
    {
        Load("Coin");
        // The two lists run in parallel, each name with the type at the same place. Coin is loaded
        // already and the second bell repeats the first, so two of the four requests start.
        var started = Assets.LoadAssetItemsAsync(
            ["Coin", "bell", "Aldo", "bell"], [AssetType.GameUI, AssetType.Sound, AssetType.Skeleton, AssetType.Sound], heard.Add);
        Host.Settle();

        Assert.Equal(["bell", "Aldo"], started);
        Assert.Single(heard, item => item.Obj is SoundClip);
        Assert.Single(heard, item => (item.Obj as SceneObject)?.Get<Figure>()?.Data is not null);
    }

    [Fact]
    public void Waiting_loads_start_by_priority()
    {
        var order = new List<string>();
        Resources.Init(Resources.m_mode, Paths.innerResourcesPath, Paths.outerResourcesPath, 1);
        // The sets take these in order: item normal, token low, tarot high, heroicon normal. Tarot
        // therefore overtakes item, token falls to the end, and the two normal ones keep the order
        // in which they were asked for.
        var priorities = new[] { LoadPriority.eNormal, LoadPriority.eLow, LoadPriority.eHigh, LoadPriority.eNormal };
        foreach (var (set, priority) in "item token tarot heroicon".Split(' ').Zip(priorities))
        {
            Resources.AsyncLoadResource<object>(
                ResourcePath.GetIconObjectDictionaryPath(set), ".xml", priority, set, (name, _) => order.Add(name));
        }
        Host.Settle();

        Assert.Equal(["tarot", "item", "heroicon", "token"], order);
    }
}
