namespace Tessaroon.Client;

/// <summary>Head pictures for scenes.</summary>
public static class MadeUpFaces
{
    private const int Portrait = 2;

    /// <summary>An <c>imageId</c> that shows without a server. Any number will do; 0 is the face that every player starts with.</summary>
    public static string Address(int number)
    {
        var faces = ConfHeadPhoto.array.FindAll(row => row.type == Portrait);
        if (faces.Count == 0) return "";
        var face = faces[Math.Abs(number % faces.Count)];
        var address = $"http://faces.invalid/{face.sn}.png";
        if (GameIcon.Of(IconType.HeroPhoto, face.image) is { } sprite) ImageDownloader.Instance.Remember(address, sprite);
        return address;
    }
}
