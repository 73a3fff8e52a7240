namespace Tessaroon.Client;

/// <summary>How wars go, and what the skill of this one does.</summary>
[Window(WindowType.Window_AllianceWarDescription, "Window_Alliance/Window_AllianceWarDescription", Level = 2)]
public sealed class Window_AllianceWarDescriptionScript : WarWindow
{
    [Child("Rect_Content/Rect_EnemySupport/Image_Skill")] private readonly Image Image_Skill = null!;
    [Child("Rect_Content/Rect_EnemySupport/Name")] private readonly Text skillName = null!;
    [Child("Rect_Content/Rect_EnemySupport/Scroll View/Viewport/Content/Text")] private readonly Text Text_EnemySupport = null!;

    protected override void OnOpen()
    {
        base.OnOpen();
        Image_Skill.Sprite = War.SkillSprite;
        skillName.Value = GameText.Of(ConfSkill.Get(War.SkillId)?.name);
        Text_EnemySupport.Value = War.SkillDesc;
    }
}
