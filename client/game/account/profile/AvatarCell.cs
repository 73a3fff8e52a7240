namespace Tessaroon.Client;

/// <summary>A cell that offers one part of a portrait.</summary>
public abstract class AvatarCell : Component
{
    [Child("Image_Bg")] protected readonly Image Image_Bg = null!;

    [Child("Image_Select")] private readonly SceneObject selectImage = null!;

    /// <summary>The row of <see cref="ConfHeadPhoto"/>.</summary>
    public int Sn { get; protected set; }

    protected Action? Ac { get; set; }
    protected Action? ac2 { get; set; }

    public void Mark(bool isChosen) => selectImage.Active = isChosen;

    protected abstract void Choose();

    protected override void OnAwake() => Get<GameButton>()!.Clicked += () =>
    {
        Choose();
        EventHelper.Do(Ac);
        EventHelper.Do(ac2);
    };
}
