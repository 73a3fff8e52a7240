/*
 * Derives a titan's label, drop, level and background effect from its configuration, with 0 or an
 * empty text where an entry is missing.
 */
namespace Tessaroon.Client;

public sealed partial class AllianceTitanInfo
{
    private static readonly string[] effectNames =
    [
        "effect_titan_bg_light_red", "effect_titan_bg_light_green", "effect_titan_bg_light_blue", "effect_titan_bg_light_purple",
        "effect_titan_bg_light_gold",
    ];

    public Sprite? LabelSprite2 => Label(4);
    /// <summary>
    /// Relations count from 1: 1 gives the red effect and 5 the gold one, while 0 or 6 falls
    /// outside the array and gives an empty name.
    /// </summary>
    public string EffectBgName => effectNames.ElementAtOrDefault((ConfMonster?.relation ?? 0) - 1) ?? "";
    public int DropItemStar => DropConfItem?.star ?? 0;
    public int LevelId => GetConfAllianceBoss(Id)?.LevelDataId ?? 0;
    public ConfLevelData? ConfLevelData => ConfLevelData.Get(LevelId);
    public int Battlefield => GetConfAllianceBoss(Id)?.battlefield ?? 0;
}
