namespace Tessaroon.Engine;

/// <summary>
/// The pictures that were on the screen, so that a view which has been left for long can have them decoded again before it returns.
/// Unlike <see cref="KeptPictures"/>, it takes no room from others meanwhile.
/// </summary>
public sealed class RememberedPictures
{
    private readonly List<Sprite> pictures = Atlas.Shown();

    /// <summary>To be asked in each frame until it is true, since a frame has time for only some of them.</summary>
    public bool AreBack()
    {
        var ready = true;
        foreach (var picture in pictures) ready &= picture.TryPlace();
        return ready;
    }
}
