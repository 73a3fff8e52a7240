namespace Tessaroon.Client;

/// <summary>The square picture of a cell: the colour of its quality or element, its icon and its frames.</summary>
public sealed class RewardFace : Component
{
    public Sprite[] Qualities = [];

    [Child("Image_Cell")] public readonly Image Image_Cell = null!;
    [Child("Image_Icon")] public readonly Image Image_Icon = null!;

    [Child("Image_Bg")] private readonly Image bgImage = null!;
    [Child("Image_Frame")] private readonly Image frameImage = null!;
    [Child("Image_FrameSign")] private readonly Image frameSignImage = null!;

    /// <summary>Shows the first so many children.</summary>
    public static void ShowStars(Transform row, int count)
    {
        for (var star = 0; star < row.ChildCount; star++) row.Children[star].SceneObject.Active = star < count;
    }

    public void Show(in RewardLook look)
    {
        Set(Image_Cell, look.Frame is null ? Qualities[look.Quality - 1] : null);
        Set(bgImage, look.Ground);
        Set(Image_Icon, look.Icon);
        Set(frameImage, look.Frame);
        Set(frameSignImage, look.FrameSign);
        Image_Icon.Transform.Scale = new(look.IconShare);

        // A small icon stands a little high, clear of the count.
        Image_Icon.Transform.AnchoredPosition = new(0, Transform.Height * (1 - look.IconShare) / 6);
    }

    private static void Set(Image image, Sprite? sprite)
    {
        image.Sprite = sprite;
        image.SceneObject.Active = sprite is not null;
    }
}
