namespace Tessaroon.Client;

/// <summary>One of the game's places on the web. A tap opens it in the browser, if it has a page.</summary>
public sealed class SocialItemScript : Component
{
    [Child("Image_Icon")] private readonly Image Image_Icon = null!;
    [Child("Text_Info")] private readonly Text Text_Info = null!;
    [Child("Text_Hint")] private readonly Text Text_Hint = null!;
    [Child("Arrow")] private readonly Image Image_Arrow = null!;

    private string? link;

    public static SocialItemScript GetSocialItem(SceneObject parent) =>
        CellTemplates.Add<SocialItemScript>("Window_Email/SocialItem", parent);

    public void InitUI(ConfGameSocial row)
    {
        link = row.link;
        Text_Info.Value = GameText.Of(row.btnName);
        Image_Icon.SetSprite(IconType.Setting, row.image);

        var hasPage = !string.IsNullOrWhiteSpace(link);
        Text_Hint.SetI18N(hasPage ? "mail_link_opens" : "mail_link_missing");
        Image_Arrow.SceneObject.Active = hasPage;
        Get<GameButton>()!.Enabled = hasPage;
    }

    protected override void OnAwake() => Get<GameButton>()!.Clicked += () => EmailReader.openUrl(link);
}
