namespace Tessaroon.Client;

/// <summary>A cell of the lists that show how much they can hold.</summary>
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
