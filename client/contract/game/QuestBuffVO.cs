namespace Tessaroon.Client;

/// <summary>A skill as a quest or the tower describes it: by its first effect on friends, if it has one.</summary>
public sealed class QuestBuffVO(ConfSkill skill)
{
    private readonly ConfImpact? impact = ConfImpact.Get(skill.impactFriend.FirstOrDefault());

    public int sn => skill.sn;
    public string icon => impact?.buffIcon ?? skill.icon;
    public string name => GameText.Of(skill.name);

    public string des => impact switch
    {
        null => GameText.Of(skill.des),
        { rate: [var first, ..] } => GameText.Of(impact.buffTip, first),
        _ => GameText.Of(impact.buffTip),
    };
}
