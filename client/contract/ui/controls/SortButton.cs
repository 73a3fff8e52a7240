namespace Tessaroon.Client;

/// <summary>One button of a sort bar. It announces its order, and lights up while that order holds.</summary>
public sealed class SortButton : Component
{
    public Image grayImage = null!, normalImage = null!;
    public GameButton button = null!;
    public int sortType;

    public void SetData(int sort)
    {
        normalImage.SceneObject.Active = sort == sortType;
        grayImage.SceneObject.Active = sort != sortType;
    }

    protected override void OnAwake() =>
        button.Clicked += () => NotificationManager.Instance.Notify(ApplicationCMD.ClickSort, sortType);
}
