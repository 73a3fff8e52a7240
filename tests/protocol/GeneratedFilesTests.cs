using Tessaroon.Engine;
using Tessaroon.Generator;

namespace Tessaroon.Protocol.Tests;

public sealed class GeneratedFilesTests
{
    // When this fails: dotnet run --project tools/generator
    [Fact]
    public void Every_generated_file_agrees_with_its_schema() =>
        Assert.Empty(GeneratedFiles.Outdated(ContentFolders.Repository!).Select(file => file.Path));
}
