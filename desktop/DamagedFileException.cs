namespace Tessaroon.Desktop;

/// <summary>A file that came with the game is damaged or gone.</summary>
internal sealed class DamagedFileException(string file)
    : IOException($"A file of the game is damaged. Please install the game again.\nYour city is safe.\n\n{Path.GetFileName(file)}")
{
    public string FileName => Path.GetFileName(file);
}
