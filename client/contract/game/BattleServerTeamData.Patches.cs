/*
 * Adds accessors to the nested battle types for heroes, teams and equipment, mostly handing back
 * state that they already hold. GetDesc does the real work: it reduces an artifact skill's row to
 * one number for the row's own text, and turns to the impact of a linked skill when that number is
 * 0.
 */
namespace Tessaroon.Client;

public static partial class BattleServerTeamData
{
    public sealed partial class BattleSHero
    {
        public bool IsHaveEquipment() => equipmentSData is not null;

        /// <summary>
        /// A hero without a troop row looks up buff 0 at the soldiers' level instead of failing.
        /// </summary>
        public ConfBuffUp? GetTroopBuffUp() => ConfBuffUp.Get(ArmyGrowth.Key(ConfTroopData?.buffUpID ?? 0, Dhero.soldierLevel));

        public int getRank() => Dhero.rank;

        public int getLevel() => Dhero.level;
    }

    public sealed partial class BattleTeamModel
    {
        /// <param name="teamId">Not used.</param>
        public List<DItemInfo> ItemList(int teamId) => _itemList;
    }

    public sealed partial class EquipmentSData
    {
        public int GetAtkEquipment() => _atk_equipment;

        public int GetDefEquipment() => _defence_equipment;

        public int GetHpEquipment() => _hp_equipment;

        /// <summary>Empty for a skill with neither a value nor an effect.</summary>
        public string GetDesc(ConfArtifactSkill skill)
        {
            int[] values =
            [
                skill.skillDamageValue, skill.attackDameageValue, skill.magicRecoveryValue, skill.critValue, skill.treatmentValue,
                skill.critDamage,
            ];
            // The order of the list decides which value wins, since the first that is not 0 is
            // taken; if all are 0, Find gives 0.
            var tenths = skill.elementalDamage >= 1 ? skill.elementalDamageValue : Array.Find(values, value => value != 0);
            // An added level is shown as it stands, while an entry from the list is cut to whole
            // units: 250 gives 25, but 9 gives 0 and so falls through to the impact.
            var number = skill.specialSkillAddLevel >= 1 ? skill.specialSkillAddLevel : tenths / 10;
            // The sign is dropped, so -50 reads as 5 and the text has to say which way it goes.
            if (number != 0) return GameText.Of(skill.buffDes, Math.Abs(number));

            // Takes the first id that is not 0, in this order, or 0 if there is none.
            var cast = ConfSkill.Get(Array.Find([skill.skillPer, skill.skillResist, skill.skillTalent], id => id != 0));
            if (ConfImpact.Get(BattleUtils.GetFirstImpact(cast)) is not { } impact) return "";
            // The chance comes from a different column for skillResist and skillTalent than for
            // skillPer; an empty column shows 0.
            var rates = skill.skillPer != 0 ? impact.rate : impact.talentRate;
            return GameText.Of(impact.impactDes, rates.FirstOrDefault());
        }
    }
}
