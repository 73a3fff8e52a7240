namespace Tessaroon.Client;

/// <summary>A numbered cell of the lists with thousands of rows.</summary>
public sealed class GalleryCell : Component
{
    [Child(".")] private readonly Image ground = null!;
    [Child("Icon")] private readonly Image icon = null!;
    [Child("Amount")] private readonly Text number = null!;

    public void Show(Sprite? quality, Sprite? picture, int count)
    {
        ground.Sprite = quality;
        icon.Sprite = picture;
        number.Value = $"{count}";
    }
}
