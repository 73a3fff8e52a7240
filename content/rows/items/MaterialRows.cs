using static Tessaroon.Config.ItemIds;

namespace Tessaroon.Rows;

/// <summary>What the Forge works with: six families of five qualities, and the groups in which they drop.</summary>
internal sealed class MaterialRows : ItemSet
{
    private static readonly Words ForForge = ("For the Forge.", "Für die Schmiede.");

    protected override void Write()
    {
        Family(Timber, "Timber", ("For the Forge and the Hunter Lodge.", "Für die Schmiede und die Jagdhütte."),
            ("For potions and darts. It was a fence once.", "Für Tränke und Pfeile. War mal ein Zaun."),
            ("Twigs", "Reisig"), ("Logs", "Rundholz"), ("Planks", "Bretter"), ("Ironwood", "Eisenholz"), ("Living Wood", "Lebendholz"));
        Family(Stone, "Ore", ForForge, ("The Forge keeps it for later. It has time.", "Die Schmiede hebt es für später auf. Es hat Zeit."),
            ("Pebbles", "Kiesel"), ("Copper Lump", "Kupferbrocken"), ("Silver Bars", "Silberbarren"), ("Night Stone", "Nachtstein"),
            ("Star Stone", "Sternstein"));
        Family(Cloth, "Cloth", ForForge, ("For straining potions. Shake out the crumbs.", "Zum Abseihen von Tränken. Erst ausschütteln."),
            ("Rag", "Lappen"), ("Linen", "Leinen"), ("Pyjama Cloth", "Pyjamastoff"), ("Silk", "Seide"), ("Night Velvet", "Nachtsamt"));
        Family(Leather, "Leather", ForForge, ("For the better potions. Nobody asks why.", "Für die besseren Tränke. Keiner fragt, warum."),
            ("Straps", "Riemen"), ("Spotted Leather", "Fleckleder"), ("Soft Leather", "Weichleder"), ("Studded Leather", "Nietenleder"),
            ("Shed Scales", "Drachenschuppen"));
        Family(Gear, "Gears", ForForge, ("For clocks. The great one will not miss it.", "Für Uhren. Die große vermisst es nicht."),
            ("Wooden Gear", "Holzrad"), ("Iron Gear", "Eisenrad"), ("Brass Gears", "Messingräder"), ("Clockwork", "Uhrwerk"),
            ("Spark Wheel", "Funkenrad"));
        Family(Crystal, "Crystals", ForForge, ("For runes. Sleep sand, left long enough.", "Für Runen. Schlafsand, lange genug gelagert."),
            ("Crystal", "Kristall"), ("Honey Crystal", "Honigkristall"), ("Dawn Crystal", "Morgenkristall"), ("Dew Crystal", "Taukristall"),
            ("Dream Crystal", "Traumkristall"));

        // Only what a recipe takes; the others are still in the bags of older cities.
        Text("material_any", "Material", "Material");
        Drops(stars: 1, ("Twigs, rags, straps or a crystal, whatever turns up.", "Reisig, Lappen, Riemen oder ein Kristall, je nach Fund."),
            Timber, Cloth, Leather, Crystal);
        Drops(stars: 2, ("Logs, linen, leather or an iron gear, whatever turns up.", "Rundholz, Leinen, Leder oder ein Eisenrad, je nach Fund."),
            Timber, Cloth, Leather, Gear);
        Drops(stars: 3, ("Planks or soft leather, whatever turns up.", "Bretter oder Weichleder, je nach Fund."), Timber, Leather);
    }

    /// <param name="choice">Says what the draw can bring.</param>
    private void Drops(int stars, Words choice, params Func<int, int>[] families)
    {
        var group = DropIds.Materials(stars);
        var tip = Text($"material_any_{stars}", choice);
        Add(new ConfNewDropGroups { sn = group, rewardId = group, icon = $"AnyMaterial{stars}", name = "material_any", tipContent = tip });
        foreach (var (index, family) in families.Index())
        {
            Add(new ConfNewDropRewards(group + index + 1, group, RewardTypes.Item, family(stars), bonusCountMin: 1, bonusCountMax: 1));
        }
    }

    private void Family(Func<int, int> id, string art, Words use, Words description, params Words[] namesByStars)
    {
        foreach (var (index, name) in namesByStars.Index())
        {
            Item(id(index + 1), ItemTypes.Material, art, name, use, description);
        }
    }
}
