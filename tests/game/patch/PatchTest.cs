using System.Security.Cryptography;
using Tessaroon.Tools;

namespace Tessaroon.Game.Tests;

/// <summary>A game that has not been started yet, and a key that is made for this one test.</summary>
public abstract class PatchTest : GameTest
{
    private readonly string publicKey;

    protected PatchTest() : base(enters: false) => publicKey = PatchCommand.MakeKey(KeyFile);

    protected string KeyFile => Path.Combine(Player.Server.Folder, "patch.pem");

    protected static string Downloaded => new PlatformResLoad().RootPath + hotMgr.ResName;

    protected static string FileOf(string patch)
    {
        var configuration = new DirectoryInfo(AppContext.BaseDirectory).Name;
        return Path.Combine(ContentFolders.Repository!, "artifacts", "bin", $"Tessaroon.{patch}", configuration, $"Tessaroon.{patch}.dll");
    }

    /// <summary>Goes into the city as a build that knows the key.</summary>
    protected void Enter()
    {
        Player.Start();
        Player.Until(() => WindowManager.IsOpen(WindowType.WINDOW_START));
        GameConfigManager.Instance.PatchKeys = [publicKey];
        Player.AwaitCity();
    }

    /// <summary>Lays the probe down as an update would, and has the game load it.</summary>
    protected void LoadProbe(string classes, Func<PatchManifest, byte[]?>? sign = null, Action<byte[]>? spoil = null)
    {
        var assembly = File.ReadAllBytes(FileOf("ProbePatch"));
        var manifest = new PatchManifest(
            PatchManifest.HashOf(assembly), Number: 5, GlobalConstants.ClientVersion, PatchManifest.SlotsOfThisClient!);
        spoil?.Invoke(assembly);
        SafeFile.Write(Downloaded, PatchBundle.Pack(assembly, (sign ?? Sign)(manifest)));
        hotMgr.ReleaseAll();
        Settings.Set("probe", classes);
        Settings.Set("heard", "");
        hotMgr.Init();
    }

    protected byte[] Sign(PatchManifest manifest)
    {
        using var key = ECDsa.Create();
        key.ImportFromPem(File.ReadAllText(KeyFile));
        return manifest.Sign(key);
    }
}
