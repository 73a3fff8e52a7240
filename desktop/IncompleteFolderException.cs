namespace Tessaroon.Desktop;

/// <summary>The program was started without the files that belong beside it.</summary>
internal sealed class IncompleteFolderException(IEnumerable<string> missing) : IOException($"Missing: {string.Join(", ", missing)}");
