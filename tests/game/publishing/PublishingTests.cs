/*
 * Checks what is shipped: the native libraries for each TargetSystem, the licence document, and
 * the archive that FolderArchive packs. The package list is read for the build configuration whose
 * name the output folder bears. No game is started here.
 */
using System.Formats.Tar;
using System.IO.Compression;
using Tessaroon.Tools;

namespace Tessaroon.Game.Tests;

public sealed class PublishingTests
{
    private readonly List<ShippedPackage> packages = ShippedPackage.In(new DirectoryInfo(AppContext.BaseDirectory).Name);

    /// <summary>
    /// For each library the first package that has it supplies the file. If none does, the result
    /// is null, which FaultsOf reports as missing.
    /// </summary>
    [Fact]
    public void The_packages_have_the_native_libraries_for_every_system() =>
        Assert.Empty(TargetSystem.All.SelectMany(system => system.FaultsOf(
            system.Libraries,
            name => packages.Select(package => package.Library(system, name)).FirstOrDefault(file => file is not null))));

    [Fact]
    public void A_library_that_is_missing_or_made_for_another_processor_is_named()
    {
        var (x64, arm64) = (TargetSystem.All.Single(system => system.Id == "linux-x64"), TargetSystem.All.Single(system => system.Id == "linux-arm64"));
        // The x64 files are offered to the arm64 system. Max passes over nulls, so it gives the
        // file of whichever package has one, and null only for libcity.so, which no package has.
        var faults = arm64.FaultsOf(["libopenal.so", "libcity.so"], name => packages.Select(package => package.Library(x64, name)).Max());
        Assert.Equal(["linux-arm64: libopenal.so is made for another processor", "linux-arm64: libcity.so is missing"], faults);
    }

    [Fact]
    public void Every_package_has_a_licence_also_the_font_inside_a_library_and_the_one_that_names_only_a_part()
    {
        var document = Licences.Write(packages);
        Assert.Contains("SIL OPEN FONT LICENSE", document);
        Assert.Contains("GNU LIBRARY GENERAL PUBLIC LICENSE", document);
    }

    [Fact]
    public void Only_the_program_can_be_run_once_the_archive_is_unpacked()
    {
        var place = Directory.CreateTempSubdirectory("tessaroon-archive-");
        var folder = place.CreateSubdirectory("Game");
        // Two files share the name "start", one at the top and one in a subfolder, so a match by
        // file name alone would make both executable.
        File.WriteAllText(Path.Combine(folder.FullName, "start"), "");
        File.WriteAllText(Path.Combine(folder.CreateSubdirectory("data").FullName, "start"), "");

        var archive = Path.Combine(place.FullName, "game.tar.gz");
        FolderArchive.Pack(folder.FullName, archive, program: "start");

        // The block closes the archive before the folder is deleted, since Windows refuses to
        // delete an open file.
        using (var tar = new TarReader(new GZipStream(File.OpenRead(archive), CompressionMode.Decompress)))
        {
            var entries = new Dictionary<string, bool>();
            while (tar.GetNextEntry() is { } entry) entries.Add(entry.Name, entry.Mode.HasFlag(UnixFileMode.UserExecute));
            // Equality also rules out further entries, so the archive must not list the folders
            // themselves.
            Assert.Equal(new() { ["Game/start"] = true, ["Game/data/start"] = false }, entries);
        }

        place.Delete(recursive: true);
    }
}
