namespace Tessaroon.Client;

/// <summary>A cloth or a sign in a <see cref="BannerPicker"/>. It grows as it nears the middle.</summary>
public sealed class AllianceIconItemScript : Component
{
    /// <summary>The distance from the middle at which nothing would be left of it.</summary>
    private const float Reach = 360;

    private const float ChosenWithin = 66;

    [Child("Cell")] private readonly Transform Rect_Icon = null!;
    [Child("Cell/Icon")] private readonly Image Image_Icon = null!;
    [Child("Cell/Chosen")] private readonly SceneObject Chosen = null!;

    public void SetImageSprite(Sprite? sprite) => Image_Icon.Sprite = sprite;

    public void SetLocalScale(float scale) => Rect_Icon.Scale = new(scale);

    protected override void OnLateFrame()
    {
        var distance = MathF.Abs(Get<RecyclingItem>()?.DistanceToCentre ?? 0);
        SetLocalScale(Math.Max(1 - distance / Reach, 0));
        Chosen.Active = distance < ChosenWithin;
    }
}
