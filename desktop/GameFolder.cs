using System.Runtime.InteropServices;
using Tessaroon.Engine;

namespace Tessaroon.Desktop;

/// <summary>What has to lie beside a published game. Some open the archive and start the program in it, which unpacks nothing else.</summary>
internal static class GameFolder
{
    /// <exception cref="IncompleteFolderException">Names all that is missing.</exception>
    public static void Check()
    {
        if (ContentFolders.Repository is not null) return;

        var missing = NativeLibraries.OfThisSystem.Where(name => !HasLibrary(name)).ToList();
        if (!Directory.Exists(Path.Combine(ContentFolders.Data, AssetNames.ContainerFolder))) missing.Insert(0, "data");
        if (missing.Count > 0) throw new IncompleteFolderException(string.Join(", ", missing));
    }

    /// <summary>Whoever takes away the game's own library may want the system's in its place.</summary>
    private static bool HasLibrary(string name) =>
        File.Exists(Path.Combine(AppContext.BaseDirectory, name)) || NativeLibrary.TryLoad(name, out _);
}
