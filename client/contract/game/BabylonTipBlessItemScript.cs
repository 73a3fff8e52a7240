/*
 * Shows the icon and name of one skill, looked up by its id.
 */
namespace Tessaroon.Client;

/// <summary>One blessing in <see cref="BTBlessTipsScript"/>.</summary>
public sealed class BabylonTipBlessItemScript : Component
{
    [Child("Icon")] private readonly Image blessImage = null!;
    [Child("Text")] private readonly Text desc = null!;

    public void SetItemData(int itemIndex, int skillId)
    {
        // An unknown id empties both picture and text, so a reused row does not go on showing its
        // earlier blessing.
        var skill = ConfSkill.Get(skillId);
        blessImage.Sprite = skill is null ? null : AssetManager.Instance.LoadSpriteItem(IconType.HeroSkillIcon, skill.icon);
        desc.Value = skill is null ? "" : GameText.Of(skill.name);
    }
}
