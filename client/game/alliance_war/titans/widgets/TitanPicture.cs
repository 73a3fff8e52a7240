/*
 * Draws everything from the AllianceTitanInfo it is given and keeps no state, so Show must be
 * called again after any change. The titan's values come from table lookups that may find nothing,
 * and Show has a fallback for each. The hunt's state only picks the status text; whether the
 * figure sleeps depends on the health alone.
 */
namespace Tessaroon.Client;

/// <summary>A titan on the stage of its element, with name, stars and health. It stands on the piece of the same name.</summary>
public sealed class TitanPicture : Component
{
    [Child("Name")] private readonly Text Text_Name = null!;
    [Child("Stars")] private readonly Transform Rect_Stars = null!;
    [Child("Rare")] private readonly SceneObject Rect_Rare = null!;
    [Child("Status")] private readonly Text Text_State = null!;
    [Child("Icon")] private readonly ElementStage stage = null!;
    [Child("Icon/Room/Image_Rare")] private readonly SceneObject Image_Rare = null!;
    [Child("Icon/Model/ModelPrent")] private readonly MonsterFigure Rect_IconModelParent = null!;
    [Child("Icon/Label")] private readonly Image Image_IconLabel = null!;
    [Child("DropItem")] private readonly SceneObject Rect_DropItem = null!;
    [Child("DropItem/Icon")] private readonly Image Image_DropItemIcon = null!;
    [Child("Slider_Hp")] private readonly Slider Slider_Hp = null!;
    [Child("Slider_Hp/Text")] private readonly Text Text_Hp = null!;

    /// <param name="state">Of the hunt. It is written across a titan that was beaten or got away.</param>
    public void Show(AllianceTitanInfo titan, int state)
    {
        Text_Name.Value = titan.Name;
        RewardFace.ShowStars(Rect_Stars, titan.Star);
        Rect_Rare.Active = Image_Rare.Active = titan.Type == TitanType.Rare;
        Text_State.Value = GameText.Of(state switch
        {
            (int)TitanStatus.TuckedIn => "titan_defeated_desc_001",
            (int)TitanStatus.GotAway => "titan_escaped_desc_001",
            _ => "",
        });
        Image_IconLabel.Sprite = titan.LabelSprite;
        Image_IconLabel.SceneObject.Active = titan.LabelSprite is not null;
        Image_DropItemIcon.Sprite = titan.DropItemIconSprite;
        // The item needs both a rare titan and a row in the item table; an id without a boss row
        // counts as ordinary and hides it.
        Rect_DropItem.Active = titan.Type == TitanType.Rare && titan.DropConfItem is not null;
        Slider_Hp.Value = titan.Health;
        // Without a monster row MaxHp falls back to CurHp, so both numbers are then equal.
        Text_Hp.Value = $"{NumHelper.ToNumberString(titan.CurHp)}/{NumHelper.ToNumberString(titan.MaxHp)}";
        stage.Show(titan.ConfMonster?.relation ?? 0);
        // The size is a percentage: 150 gives a scale of 1.5, and a missing row gives 1. A titan
        // that got away with health left is not shown asleep.
        Rect_IconModelParent.Show(titan.Model, (titan.ConfMonster?.size ?? 100) / 100f, isAsleep: titan.CurHp <= 0);
    }
}
