namespace Tessaroon.Client;

public static partial class BattleServerTeamData
{
    /// <summary>An artifact's points, and the sums of the skills that its rank has unlocked.</summary>
    public sealed class EquipmentSData
    {
        public ConfArtifacts? ConfArtifacts;
        public ConfArtifactSkill? ConfArtifactSkill;
        public int SpecialSkillAddLevel, SkillDamageValue, AttackDamageValue, MagicRecoverValue, CritValue, TreatmentValue, CritDamageValue;
        public int SkillPer, SkillResisit, SkillTalent, Rank;
        public ConfImpact? SkillConfImpact;
        public string? SkillTalentEffect;

        private int _atk_equipment, _defence_equipment, _hp_equipment;

        /// <summary>For the elements 1 to 5.</summary>
        public List<int> ElementalDamage { get; } = [0, 0, 0, 0, 0];

        /// <summary>The highest skill is applied first, so the lowest has the last word. A rank beyond the fourth adds nothing.</summary>
        public void Init(int sn, int level, int rank)
        {
            Rank = rank;
            ConfArtifacts = ConfArtifacts.Get(sn);
            if (ConfArtifacts is not { } row) return;
            _atk_equipment = BattleUtils.GetArtifactBaseAtk(row, level - 1);
            _defence_equipment = BattleUtils.GetArtifactBaseDef(row, level - 1);
            _hp_equipment = BattleUtils.GetArtifactBaseHp(row, level - 1);
            int[] skills = [row.skill1, row.skill2, row.skill3, row.skill4];
            foreach (var skill in skills.Take(rank).Reverse().Select(ConfArtifactSkill.Get).OfType<ConfArtifactSkill>()) Apply(skill);
        }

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
            var tenths = skill.elementalDamage >= 1 ? skill.elementalDamageValue : Array.Find(values, value => value != 0);
            var number = skill.specialSkillAddLevel >= 1 ? skill.specialSkillAddLevel : tenths / 10;
            if (number != 0) return GameText.Of(skill.buffDes, Math.Abs(number));

            var cast = ConfSkill.Get(Array.Find([skill.skillPer, skill.skillResist, skill.skillTalent], id => id != 0));
            if (ConfImpact.Get(BattleUtils.GetFirstImpact(cast)) is not { } impact) return "";
            var rates = skill.skillPer != 0 ? impact.rate : impact.talentRate;
            return GameText.Of(impact.impactDes, rates.FirstOrDefault());
        }

        private void Apply(ConfArtifactSkill skill)
        {
            ConfArtifactSkill = skill;
            SpecialSkillAddLevel += Math.Max(0, skill.specialSkillAddLevel);
            if (skill.elementalDamage is >= 1 and <= 5) ElementalDamage[skill.elementalDamage - 1] += skill.elementalDamageValue;
            SkillDamageValue += skill.skillDamageValue;
            AttackDamageValue += skill.attackDameageValue;
            MagicRecoverValue += skill.magicRecoveryValue;
            CritValue += skill.critValue;
            TreatmentValue += skill.treatmentValue;
            CritDamageValue += skill.critDamage;
            if (skill.skillPer != 0) SkillPer = skill.skillPer;
            if (skill.skillResist != 0) SkillResisit = skill.skillResist;
            if (skill.skillTalent == 0) return;
            SkillTalent = skill.skillTalent;
            SkillConfImpact = ConfImpact.Get(BattleUtils.GetFirstImpact(ConfSkill.Get(skill.skillTalent)));
            SkillTalentEffect = skill.skillTalentEffect;
        }
    }
}
