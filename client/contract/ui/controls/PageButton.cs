namespace Tessaroon.Client;

/// <summary>Stands for one page: shows whether it is the current one and announces its number when it is tapped.</summary>
public sealed class PageButton : Component
{
    public Text? pageText;

    [Child(".")] public readonly GameButton pageButton = null!;
    [Child("On")] public readonly SceneObject normalImage = null!;
    [Child("Off")] public readonly SceneObject grayImage = null!;

    public int pageIndex { get; private set; }

    public void SetData(int index, int currentPage)
    {
        pageIndex = index;
        normalImage?.Active = index == currentPage;
        grayImage?.Active = index != currentPage;
        pageText?.Value = $"{index}";
    }

    protected override void OnAwake() =>
        pageButton?.Clicked += () => NotificationManager.Instance.Notify(ApplicationCMD.ClickPage, pageIndex);
}
