using static Tessaroon.Rows.Effect;

namespace Tessaroon.Rows;

/// <summary>What potions do in a fight: each casts a skill on the hero whom the player chooses.</summary>
internal sealed class PotionSkillRows : SkillSet
{
    protected override void Write()
    {
        Potion(ItemIds.SmallSip, HealOne with { Strength = 15 });
        Potion(ItemIds.BigSip, HealOne with { Strength = 35 });
        Potion(ItemIds.MoonTea, Charge with { Strength = 50 });
        Potion(ItemIds.HeartSyrup, StandUp);
        Potion(ItemIds.Sunrise, HealOne with { Strength = 60 }, Charge with { Strength = 50 });
    }

    private void Potion(int item, params Effect[] effects) => Skill(
        new ConfSkill { sn = SkillIds.OfPotion(item), name = ItemSet.NameKey(item), des = ItemSet.DescriptionKey(item) },
        [.. effects.Select(effect => effect.On(SkillTargets.Chosen))],
        effect => [effect.Strength]);
}
