using System.Reflection;
using Pointer = Tessaroon.Engine.Pointer;

namespace Tessaroon.Client.Tests;

/// <summary>Runs on the packed content, as a player's game does. Any logged error fails a test.</summary>
public class EverySceneTests : EngineTest
{
    private static readonly Assembly Game = Assembly.Load("Tessaroon.Client");

    private readonly PackedAssets assets = new(ContentFolders.Data);
    private readonly List<string> missed = [];
    private readonly ScenePlayer player;

    public EverySceneTests()
    {
        player = new(new(Game), assets);
        AssetSourceExtensions.PictureMissed += missed.Add;
    }

    public static TheoryData<string> Scenes => [.. new SceneCatalogue(Game).Names];

    public static TheoryData<string> Templates => [.. new FolderAssets(ContentFolders.Sources!).Names
        .Where(name => !AssetNames.IsPiece(name) && name != AssetNames.FileOf(AssetNames.Theme, AssetKind.Theme))
        .Select(name => Path.ChangeExtension(name, null))];

    [Theory]
    [MemberData(nameof(Scenes))]
    public void A_scene_runs_without_an_error_a_missing_picture_a_bare_key_a_silent_switch_a_deaf_button_or_a_dead_cross(string name)
    {
        var before = Stage.ObjectCount;

        // What is drawn may be gone again at the end, such as a toast.
        Assert.True(player.Show(name));
        Host.StepUntil(() => Painter.Frame.Vertices.Count > 0);
        Host.Settle();
        Host.StepSeconds(2);
        Host.Settle();

        Assert.All(DeafParts(), part => Assert.Fail(part));
        Assert.Empty(missed.Concat(Stage.FindAll<Image>().Where(image => image.Sprite is { IsMissing: true }).Select(image => $"{image}")));
        Assert.DoesNotContain(Stage.FindAll<Text>(), text => ConfKey.Get(text.Value) is { } row && row.English != text.Value);
        Assert.DoesNotContain(Stage.FindAll<Toggle>(), toggle => toggle.FlipsOnTap && !Sounds(toggle.SceneObject));
        AssertCrossCloses();
        player.Close();
        Assert.Equal(before, Stage.ObjectCount);

        static bool Sounds(SceneObject control) => control.Get<ToggleSound>() is not null || control.Get<GameButton>() is not null;
    }

    [Theory]
    [MemberData(nameof(Templates))]
    public void A_template_loads_with_what_the_manifest_names_and_its_components_find_their_children(string path)
    {
        var manifest = assets.Load<AssetManifest>(AssetNames.ManifestAsset)!;
        var needed = manifest.DependenciesOf(AssetNames.ContainerOf(path));
        using var container =
            AssetContainer.Open(Path.Combine(ContentFolders.Data, AssetNames.ContainerFolder), AssetNames.ContainerOf(path))!;

        var template = container.Load(AssetNames.FileOf(path, AssetKind.Template), AssetKind.Template, new Only(needed, assets));

        Assert.Empty(ChildBinding.Problems(Assert.IsType<SceneObject>(template)));
    }

    [Fact]
    public void The_browser_finds_and_opens_a_scene_and_escape_leads_back()
    {
        player.ShowBrowser();
        Host.Settle();

        Hand.Type("developer/the");
        Hand.Tap(Stage.Find(each => each.Name == "developer/theme")!);
        Host.Settle();
        Assert.Equal("developer/theme", player.Current);

        Hand.Strike(Key.Escape);
        Assert.Null(player.Current);
        Assert.Equal("developer/the", Assert.Single(Stage.FindAll<TextInput>()).Value);
    }

    public override void Dispose()
    {
        AssetSourceExtensions.PictureMissed -= missed.Add;
        player.Close();
        assets.Dispose();
        base.Dispose();
    }

    private void AssertCrossCloses()
    {
        var window = WindowManager.CurrentWindow;
        var buttons = WindowManager.GetWindow(window)?.ViewRoot?.GetAllBelow<GameButton>() ?? [];
        var cross = buttons.FirstOrDefault(button => button.SceneObject.Name.EndsWith("Close", StringComparison.OrdinalIgnoreCase));
        if (cross is null) return;

        Hand.Tap(cross.SceneObject);
        Host.StepSeconds(1);
        Host.Settle();
        Host.StepSeconds(1);
        Assert.False(WindowManager.IsOpen(window), $"{cross} does not close its window");
    }

    /// <summary>Parts of a button on which a tap does nothing, because the button listens only on its target picture.</summary>
    private static IEnumerable<string> DeafParts() =>
        from button in Stage.FindAll<GameButton>()
        where button.IsRunning && button.TargetGraphic is not null
        from part in button.SceneObject.GetAllBelow<Graphic>()
        let point = part.Transform.LocalToScreen(part.Transform.Rect.Centre)
        where Pointer.ObjectAt(point) == part.SceneObject && part.SceneObject.GetAbove<Selectable>() == button
        let hits = HitsAt(point)
        where !hits.Contains(button.TargetGraphic!.SceneObject)
        select $"{part} of {button}";

    private static List<SceneObject> HitsAt(Vector2 point)
    {
        List<SceneObject> hits = [];
        HitTest.All(point, hits, untouchableToo: true);
        return hits;
    }

    private sealed class Only(IReadOnlyList<string> containers, IAssetSource all) : IAssetSource
    {
        public object? Load(string path, AssetKind kind) => containers.Contains(AssetNames.ContainerOf(path)) ? all.Load(path, kind) : null;
    }
}
