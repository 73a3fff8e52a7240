using Tessaroon.Builder;
using Tessaroon.Engine;

namespace Tessaroon.Content.Tests;

public sealed class ContentBuildTests : IDisposable
{
    private readonly Workshop shop = new();

    public void Dispose() => shop.Dispose();

    [Theory]
    [InlineData("nothing", "")]
    [InlineData("source", "a")]
    [InlineData("output gone", "b")]
    [InlineData("output edited", "b")]
    [InlineData("code", "a b")]
    [InlineData("ledger", "a b")]
    public void Only_jobs_that_a_change_touches_are_done_again(string change, string again)
    {
        File.WriteAllText(shop.In("a.txt"), "one");
        Job[] jobs = [Note("a") with { Sources = [shop.In("a.txt")] }, Note("b")];
        shop.Build(jobs);

        var output = shop.In("rendered/assets/b.txt");
        if (change == "source") File.WriteAllText(shop.In("a.txt"), "three");
        if (change == "output gone") File.Delete(output);
        if (change == "output edited") File.WriteAllText(output, "scribble");
        if (change == "code") shop.Code = "second";
        if (change == "ledger") File.WriteAllText(shop.Folders.Ledger, "{ broken");

        Assert.Equal(again, string.Join(' ', shop.Build(jobs).Done.Order()));
        Assert.Equal("b", File.ReadAllText(output));
    }

    [Fact]
    public void A_source_that_is_saved_during_a_build_is_read_again_by_the_next()
    {
        var source = shop.In("a.txt");
        var job = new Job("a", _ => File.AppendAllText(source, "more")) { Sources = [source] };
        shop.Build(job);

        Assert.Equal(["a"], shop.Build(job).Done);
    }

    [Fact]
    public void What_no_job_makes_any_more_leaves_the_folders_and_the_manifest()
    {
        shop.Build(Note("a"), Note("old/b"));
        shop.Build(Note("a"));

        Assert.Equal(["assets/a.pack"], Manifest().Containers);
        Assert.Equal(["a.pack"], Directory.GetFileSystemEntries(shop.Containers + "/assets").Select(Path.GetFileName));
        Assert.Equal(["a.txt"], Directory.GetFileSystemEntries(shop.In("rendered/assets")).Select(Path.GetFileName));
    }

    [Fact]
    public void The_manifest_keeps_the_needs_of_jobs_that_were_not_done_again()
    {
        shop.Build(Note("a", "b"), Note("b"));
        shop.Build(Note("a", "b"), Note("b"), Note("c"));

        Assert.Equal(["assets/b.pack"], Manifest().DependenciesOf("assets/a.pack"));
    }

    [Fact]
    public void A_failing_job_names_itself_writes_nothing_and_is_tried_again_while_the_others_are_done()
    {
        var bad = new Job("bad", output =>
        {
            output.Save("half.bytes", [1]);
            throw new BuildError("It broke");
        });

        var first = shop.Build(bad, Note("a"));

        Assert.Equal(["a"], first.Done);
        Assert.Equal(["bad: It broke"], first.Failures);
        Assert.False(File.Exists(shop.In("data/half.bytes")));
        Assert.Equal(first.Failures, shop.Build(bad, Note("a")).Failures);
    }

    [Theory]
    [InlineData("Two jobs write")]
    [InlineData("which no job makes")]
    [InlineData("need each other")]
    [InlineData("leaves its folder")]
    public void Jobs_that_do_not_fit_together_fail_every_build(string complaint)
    {
        Job[] jobs = complaint switch
        {
            "Two jobs write" => [Note("a"), Note("a") with { Name = "twin" }],
            "which no job makes" => [Note("a", "absent")],
            "need each other" => [Note("a", "b"), Note("b", "a")],
            _ => [new("out", output => output.Save("../out.bytes", []))],
        };

        Assert.Contains(shop.Build(jobs).Failures, line => line.Contains(complaint));
        Assert.NotEmpty(shop.Build(jobs).Failures);
    }

    [Fact]
    public async Task Builds_that_start_together_do_each_job_once()
    {
        var reports = await Task.WhenAll(Enumerable.Range(0, 4).Select(_ => Task.Run(() => shop.Build(Note("a"), Note("b")))));

        Assert.Empty(reports.SelectMany(report => report.Failures));
        Assert.Equal(["a", "b"], reports.SelectMany(report => report.Done).Order());
    }

    private static Job Note(string name, params string[] needs) =>
        new(name, output => output.PackRendered(name, new AssetContainerWriter().Add(name + ".txt", name), needs));

    private AssetManifest Manifest() => AssetManifest.Parse(
        AssetContainer.Open(shop.Containers, AssetNames.ManifestContainer)!.Read(AssetNames.Normalise(AssetNames.ManifestAsset))!);
}
