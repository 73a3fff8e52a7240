namespace Tessaroon.Client.Tests;

/// <summary>The game's own content, to which a test can add views for both loaders.</summary>
public abstract class AssetTest : ClientTest
{
    protected const string Coin = """<Image name="Coin" sprite="token/Coin" size="100 100"/>""";

    protected static AssetManager Assets => AssetManager.Instance;
    protected static ResourcesManager Resources => ResourcesManager.instance;
    protected static CPathManager Paths => CPathManager.Instance;

    private string ContentFolder => Path.Combine(Host.DataFolder, "content");

    protected static string BundleOf(string view) => AssetNames.ContainerOf(AssetNames.Views + view);

    protected static SceneObject? Load(string view) => Assets.LoadOneAssetItem<SceneObject>(view, AssetType.GameUI);

    protected static void Download(string name, byte[] bytes) => SafeFile.Write($"{Paths.outerResourcesPath}/{name}", bytes);

    protected void WriteView(string view, string xml)
    {
        CFileSytem.WriteStringToFile($"{ContentFolder}/views/{view}.xml", xml);
        Download(BundleOf(view), new AssetContainerWriter().Add($"{AssetNames.Views}{view}.xml", xml).ToBytes());
    }

    protected void Start(LoadAssetMode mode = LoadAssetMode.LocalAssetBundle)
    {
        Shell.Boot();
        Resources.Init(mode, Paths.innerResourcesPath, Paths.outerResourcesPath, 30, ContentFolder);
    }

    protected SceneObject? LoadLater(string view)
    {
        LoadAssetItem? answer = null;
        Assets.LoadOneAssetItemAsync<SceneObject>(view, AssetType.GameUI, item => answer = item);
        Resources.OnUpdate();
        Assert.Null(answer);
        Host.StepUntil(() => answer is not null);
        return (SceneObject?)answer!.Obj;
    }
}
