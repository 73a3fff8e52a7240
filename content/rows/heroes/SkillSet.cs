namespace Tessaroon.Rows;

/// <summary>A row set that adds skills made of effects.</summary>
internal abstract class SkillSet : RowSet
{
    /// <summary>Adds the skill and one impact for each effect, with the rates by skill level that <paramref name="rates"/> gives.</summary>
    protected void Skill(ConfSkill skill, Effect[] effects, Func<Effect, int[]> rates)
    {
        foreach (var (index, effect) in effects.Index())
        {
            var sn = SkillIds.Impact(skill.sn, index + 1);
            Add(new ConfImpact
            {
                sn = sn,
                type = effect.Type,
                impactDes = Text($"impact_{sn}_impactdes", effect.Description),
                buffTime = [effect.Turns],

                // A first entry of 0 sends readers to the rates.
                num = [0],
                rate = rates(effect),
            });
            if (effect.OnFriends)
            {
                skill.impactFriend = [.. skill.impactFriend, sn];
                skill.targetFriend = [.. skill.targetFriend, effect.Target];
            }
            else
            {
                skill.impactEnemy = [.. skill.impactEnemy, sn];
                skill.targetEnemy = [.. skill.targetEnemy, effect.Target];
            }
        }

        Add(skill);
    }
}
