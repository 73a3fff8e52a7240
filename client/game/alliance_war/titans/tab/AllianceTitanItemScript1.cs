namespace Tessaroon.Client;

/// <summary>The wait for the next titan, or the news that there is no hunt.</summary>
public sealed class AllianceTitanItemScript1 : AllianceRow
{
    [Child("Rect_NotOpen")] private readonly SceneObject Rect_NotOpen = null!;
    [Child("Rect_Next")] private readonly SceneObject Rect_Next = null!;
    [Child("Rect_Next/Time")] private readonly TitanClock Text_Time = null!;

    public void SetData(AllianceTitanInfo titan)
    {
        BindOnce();
        Rect_NotOpen.Active = titan.EndTime < 0;
        Rect_Next.Active = titan.EndTime >= 0;
        Text_Time.Show(titan.EndTime);
    }
}
