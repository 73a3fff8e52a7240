namespace Tessaroon.Client;

/// <summary>The wait for the next titan, or the news that there is no hunt.</summary>
public sealed class AllianceTitanItemScript1 : Component
{
    /// <summary>At its own size, the land fills a picture of this height.</summary>
    private const float LandHeight = 1026;

    private const float LineHeight = 100;

    [Child("Picture")] private readonly ElementStage picture = null!;
    [Child("Picture/Room/Sun")] private readonly Transform land = null!;
    [Child("Rect_NotOpen")] private readonly SceneObject Rect_NotOpen = null!;
    [Child("Rect_Next")] private readonly TitanClock Rect_Next = null!;

    /// <param name="isAlone">Without a titan below it, the line stands above a quiet town, which fills the page.</param>
    public void SetData(AllianceTitanInfo titan, bool isAlone, float pageHeight)
    {
        const int Dark = 4;
        picture.SceneObject.Active = isAlone;
        Transform.Height = isAlone ? pageHeight : LineHeight;
        land.Scale = new(picture.Transform.Height / LandHeight);
        picture.Show(Dark);
        Rect_NotOpen.Active = titan.EndTime < 0;
        Rect_Next.SceneObject.Active = titan.EndTime >= 0;
        Rect_Next.Show(titan.EndTime);
    }
}
