using System.Runtime.CompilerServices;

namespace Tessaroon.Client.Tests;

public sealed class BundleTests : AssetTest
{
    private const string Packaged = PlainWindow.Template;

    private static readonly string Tokens = AssetNames.ContainerOf(AssetNames.PictureSets + "token");

    private static AssetBundleLoader Bundles => Resources.Bundles!;

    public static TheoryData<byte[], string, bool> Downloads => new()
    {
        { Pack("""<Object name="Downloaded"/>"""), "Downloaded", false },
        { Pack("<Object"), "PlainWindow", true },
        { Pack("<Object/>")[..40], "PlainWindow", true },
        { [], "PlainWindow", true },
    };

    [Theory]
    [MemberData(nameof(Downloads))]
    public void The_downloaded_copy_goes_first_unless_it_is_damaged(byte[] downloaded, string name, bool logged)
    {
        Download(BundleOf(Packaged), downloaded);
        Start();

        Assert.Equal(name, LoadLater(Packaged)!.Name);
        Assert.Equal(logged, TakeErrors().Any(error => error.Contains("plainwindow")));
    }

    [Fact]
    public void A_damaged_downloaded_manifest_gives_way_to_the_packaged_one()
    {
        Download(AssetNames.ManifestContainer, new AssetContainerWriter().Add(AssetNames.ManifestAsset, "{").ToBytes());
        Start();

        Assert.NotEmpty(Bundles.getDependsBundlesName(BundleOf(Packaged)));
        Assert.NotEmpty(TakeErrors());
    }

    [Fact]
    public void A_missing_dependency_is_named_and_the_template_loads()
    {
        StartWith(("Coin", ["assets/lost.pack"]));

        Assert.NotNull(Load("Coin"));
        Assert.Contains("lost.pack", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_template_and_its_dependencies_go_some_time_after_its_last_instance()
    {
        StartWith(("Coin", [Tokens]));
        var (first, second) = (Load("Coin")!.Copy(), Load("Coin")!.Copy());
        Assert.Equal(2, Bundles.GetFromCache(Tokens)!.RefCount);
        first.DestroyNow();
        second.Active = false;
        PassTime();
        second.DestroyNow();
        Host.StepSeconds(SyncAsset.DeadTime - 2);
        Load("Coin")!.Copy().DestroyNow();
        Host.StepSeconds(SyncAsset.DeadTime - 2);
        Assert.Equal(1, Bundles.GetFromCache(BundleOf("Coin"))!.RefCount);

        PassTime();

        Assert.Empty(Bundles.RelativeFileToInfo);
        Assert.Empty(Bundles.AssetToInfo.Keys.Concat(Resources.m_resLoader!.m_relativeFileToAsset.Values));
        Assert.NotNull(LoadLater("Coin"));
    }

    [Fact]
    public void What_was_loaded_ahead_stays_with_all_it_needs_when_another_user_of_that_goes()
    {
        StartWith(("Coin", [Tokens]), ("Other", [Tokens]));
        Load("Coin");
        Load("Other")!.Copy().DestroyNow();
        PassTime();

        Assert.Equal([Tokens, BundleOf("Coin")], Bundles.RelativeFileToInfo.Keys.Order());
    }

    [Theory]
    [InlineData("image")]
    [InlineData("hidden image")]
    [InlineData("text")]
    public void A_sprite_outside_any_window_outlasts_the_window_that_was_on_top_but_not_its_last_use(string shownBy)
    {
        Start();
        ObjectDictionary.PushWindow(7);
        var sprite = Assets.LoadSpriteItem(IconType.Token, "Coin");
        var tip = new SceneObject("Tip", LayerManager.GetLayerContainer(LayerType.TopLayer)) { Active = shownBy != "hidden image" };
        tip.Transform.Size = new(200);
        if (shownBy == "text") tip.Add<Text>().Value = "<sprite=token/Coin>";
        else tip.Add<Image>().Sprite = sprite;
        Host.Settle();

        ObjectDictionary.DestroyWindowIcons(7);
        PassTime();
        Assert.Same(sprite, Resources.Picture("token/Coin"));

        tip.DestroyNow();
        PassTime();
        Assert.Null(Bundles.GetFromCache(Tokens));
        Assert.False(sprite!.IsReady);
    }

    [Theory]
    [InlineData(false, new[] { 7 }, true)]
    [InlineData(false, new[] { 7, 8 }, false)]
    [InlineData(true, new[] { 7, 8 }, true)]
    public void An_icon_set_stays_until_its_last_window_closes_unless_detained(bool detained, int[] closed, bool stays)
    {
        Start();
        foreach (var window in new[] { 7, 8 })
        {
            ObjectDictionary.PushWindow(window);
            Assets.LoadSpriteItem(IconType.Token, "Coin");
        }

        if (detained) ObjectDictionary.DetainIcon(IconType.Token);
        Array.ForEach(closed, ObjectDictionary.DestroyWindowIcons);
        Assert.Equal(stays, Bundles.GetFromCache(Tokens) is not null);
    }

    [Fact]
    public void A_released_template_still_serves_the_code_that_kept_it()
    {
        StartWith(("Coin", [Tokens]));
        var template = Load("Coin")!;
        Assets.UnloadAsset(template);
        Assert.Null(Bundles.GetFromCache(Tokens));

        var image = template.Copy(LayerManager.GetLayerContainer(LayerType.TopLayer)).Get<Image>()!;
        Host.Settle();
        Assert.True(image.Sprite is { IsShown: true, IsReady: true, IsDisposed: false });
    }

    [Fact]
    public void A_patch_can_release_an_asset_through_the_tables()
    {
        StartWith(("Coin", [Tokens]));
        ConfigUtil.ReleaseAsset("any name", Load("Coin"));
        Assert.Null(Bundles.GetFromCache(Tokens));
    }

    /// <summary>What the window has loaded ahead for later, such as the dialog, stays.</summary>
    [Fact]
    public void A_disposed_window_takes_its_bundles_along()
    {
        Start();
        Open(WindowType.WINDOW_START);
        var own = Bundles.RelativeFileToInfo.Keys.Where(name => name.Contains("start")).ToList();
        Assert.NotEmpty(own);

        WindowManager.HideWindow(WindowType.WINDOW_START, dispose: true);
        PassTime();
        Assert.Empty(own.Intersect(Bundles.RelativeFileToInfo.Keys));
    }

    [Fact]
    public void A_picture_that_was_retired_while_shown_leaves_the_atlas_with_its_last_holder()
    {
        Start();
        ShowAndRetireLargePicture();
        var pages = Atlas.Pages.Length;
        Host.StepFrames(2);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        Host.StepFrames(2);

        Assert.Equal(pages - 1, Atlas.Pages.Length);
    }

    private static byte[] Pack(string xml) => new AssetContainerWriter().Add($"{AssetNames.Views}{Packaged}.xml", xml).ToBytes();

    private void StartWith(params (string View, string[] Needs)[] views)
    {
        foreach (var (view, _) in views) WriteView(view, Coin);
        Download(AssetNames.ManifestContainer, new AssetManifest(views.SelectMany(each => each.Needs).Distinct()
            .Select(name => (name, Array.Empty<string>()))
            .Concat(views.Select(each => (BundleOf(each.View), each.Needs)))
            .ToDictionary()).Pack().ToBytes());
        Start();
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private void ShowAndRetireLargePicture()
    {
        var image = new SceneObject("Tall", LayerManager.GetLayerContainer(LayerType.TopLayer)).Add<Image>();
        image.Transform.Size = new(100);
        image.Sprite = Sprite.FromEncoded("Tall", Sprite.FromPixels("Tall", 4, 2000, new byte[4 * 2000 * 4]).EncodePng());
        Host.Settle();
        image.Sprite.Retire();
        image.Sprite = null;
    }

    private void PassTime() => Host.StepSeconds(SyncAsset.DeadTime + 3);
}
