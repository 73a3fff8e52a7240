namespace Tessaroon.Art;

/// <summary>The signs of the seven bonuses of troops and artifacts, under the names that their windows ask for.</summary>
public static class BuffIcons
{
    [PictureSet("troopsicon")]
    public static IEnumerable<Drawing> All =>
    [
        Icons.Sword.Drawing with { Name = "icon_Troop_atk" },
        Icons.Shield.Drawing with { Name = "icon_Troop_defense" },
        Icons.Heart.Drawing with { Name = "icon_Troop_health" },
        Icons.Potion.Drawing with { Name = "icon_Troop_heal" },
        Icons.Target.Drawing with { Name = "icon_Troop_critical" },
        Icons.Energy.Drawing with { Name = "icon_Troop_mana" },
        Icons.Hammer.Drawing with { Name = "Ui_icon_common_pass_buff" },
    ];
}
