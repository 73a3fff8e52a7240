namespace Tessaroon.Client;

/// <summary>Shows one thing that the player has just bought.</summary>
[Window(WindowType.Window_GetAward, "Window_Shop/Window_GetAward", Level = 2)]
public sealed class Window_GetAwardScript : UIWindow
{
    [Child("Rect_Top/Text_Title")] private readonly Text Text_Title = null!;
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Image_Bg/Image_Icon")] private readonly Image Image_Icon = null!;
    [Child("Image_Bg/Text_Nums")] private readonly Text Text_Nums = null!;
    [Child("Image_Bg/Text_Name")] private readonly Text Text_Name = null!;
    [Child("GameButton_Claim")] private readonly GameButton GameButton_Claim = null!;

    private Param param;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += OnClickClamEvent;
        GameButton_Claim.Clicked += OnClickClamEvent;
    }

    protected override void OnData()
    {
        if (Data is not Param bought) return;
        param = bought;
        Text_Title.Value = param.Title;
        Image_Icon.Sprite = AssetManager.Instance.LoadSpriteItem(param.IconType, param.IconName);
        Text_Nums.Value = $"x{param.Count}";
        Text_Name.Value = param.Name;
    }

    protected override void OnLaterOpen()
    {
        if (Data is not Param) Close();
    }

    [Scene("rewards/bought")]
    private static void ShowScene(SceneContext scene) =>
        scene.ShowWindow(WindowType.Window_GetAward, new Param("Thank you!", IconType.Item, "icon_item_4001", "5", Name: "Energy drink"));

    private void OnClickClamEvent() => EventHelper.Do(param.Action_Confirm ?? Close);

    /// <param name="Title">A finished text, as is the name.</param>
    /// <param name="Action_Confirm">Runs in place of closing the window.</param>
    public record struct Param(string Title, IconType IconType, string IconName, string Count, Action? Action_Confirm = null, string Name = "");
}
