namespace Tessaroon.Client;

/// <summary>One of the game's places on the web. A tap opens it in the browser, if it has a page.</summary>
public sealed class SocialItemScript : Component
{
    private string? link;

    public Image Image_Icon { get; set; } = null!;
    public Text Text_Info { get; set; } = null!;
    public Text Text_Hint { get; set; } = null!;
    public Image Image_Arrow { get; set; } = null!;

    public static SocialItemScript GetSocialItem(SceneObject parent) =>
        CellTemplates.Add<SocialItemScript>("Window_Email/SocialItem", parent);

    public void InitUI(ConfGameSocial row)
    {
        link = row.link;
        Text_Info.Value = CommonUtil.TextOf(row.btnName);
        Image_Icon.SetSprite(IconType.Setting, row.image);

        var hasPage = !string.IsNullOrWhiteSpace(link);
        Text_Hint.SetI18N(hasPage ? "mail_link_opens" : "mail_link_missing");
        Image_Arrow.SceneObject.Active = hasPage;
        Get<GameButton>()!.Enabled = hasPage;
    }

    protected override void OnAwake() => Get<GameButton>()!.Clicked += () => EmailReader.openUrl(link);
}
