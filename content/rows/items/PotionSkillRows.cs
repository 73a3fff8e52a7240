using static Tessaroon.Rows.Effect;

namespace Tessaroon.Rows;

/// <summary>What potions do in a fight: each casts a skill on the hero whom the player chooses.</summary>
internal sealed class PotionSkillRows : SkillSet
{
    public const int SmallSipHeals = 15, BigSipHeals = 35, HeartSyrupHeals = 40, SunriseHeals = 60;
    public const int MoonTeaCharges = 50, SunriseCharges = 50;

    protected override void Write()
    {
        Potion(ItemIds.SmallSip, HealOne with { Strength = SmallSipHeals });
        Potion(ItemIds.BigSip, HealOne with { Strength = BigSipHeals });
        Potion(ItemIds.MoonTea, Charge with { Strength = MoonTeaCharges });
        Potion(ItemIds.HeartSyrup, StandUp with { Strength = HeartSyrupHeals });
        Potion(ItemIds.Sunrise, HealOne with { Strength = SunriseHeals }, Charge with { Strength = SunriseCharges });
    }

    private void Potion(int item, params Effect[] effects) => Skill(
        new ConfSkill { sn = SkillIds.OfPotion(item), name = ItemSet.NameKey(item), des = ItemSet.DescriptionKey(item) },
        [.. effects.Select(effect => effect.On(SkillTargets.Chosen))],
        effect => [effect.Strength]);
}
