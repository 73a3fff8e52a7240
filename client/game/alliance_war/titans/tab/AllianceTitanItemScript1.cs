namespace Tessaroon.Client;

/// <summary>The wait for the next titan, or the news that there is no hunt.</summary>
public sealed class AllianceTitanItemScript1 : Component
{
    private const float LineHeight = 100, PictureHeight = 1242;

    [Child("Picture")] private readonly ElementStage picture = null!;
    [Child("Rect_NotOpen")] private readonly SceneObject Rect_NotOpen = null!;
    [Child("Rect_Next")] private readonly TitanClock Rect_Next = null!;

    /// <param name="isAlone">Without a titan below it, the line stands above a quiet town.</param>
    public void SetData(AllianceTitanInfo titan, bool isAlone)
    {
        const int Dark = 4;
        picture.SceneObject.Active = isAlone;
        Transform.Height = isAlone ? LineHeight + PictureHeight : LineHeight;
        picture.Show(Dark);
        Rect_NotOpen.Active = titan.EndTime < 0;
        Rect_Next.SceneObject.Active = titan.EndTime >= 0;
        Rect_Next.Show(titan.EndTime);
    }
}
