namespace Tessaroon.Desktop;

/// <summary>The program was started without the files that belong beside it.</summary>
internal sealed class IncompleteFolderException(string missing)
    : IOException($"Unpack the whole folder first, then start Tessaroon in it.\nMissing: {missing}")
{
    public string Missing => missing;
}
