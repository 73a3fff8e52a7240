namespace Tessaroon.Engine;

/// <summary>Keeps the pictures that are on the screen now ready for a view that is only covered. Disposing it lets them go.</summary>
public sealed class KeptPictures : IDisposable
{
    private readonly List<Sprite> pictures = Atlas.Shown();

    public KeptPictures() => pictures.ForEach(picture => picture.Keepers++);

    public void Dispose()
    {
        pictures.ForEach(picture => picture.Keepers--);
        pictures.Clear();
    }
}
