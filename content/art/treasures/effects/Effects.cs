namespace Tessaroon.Art;

/// <summary>All effects. A new one is a field in the file of its group.</summary>
[PictureSet("effects")]
public static partial class Effects
{
    private const int Small = 128, Large = 256;
}
