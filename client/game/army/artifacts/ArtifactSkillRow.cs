namespace Tessaroon.Client;

/// <summary>One skill of an artifact: its number and what it does, pale until the rank has woken it.</summary>
public abstract class ArtifactSkillRow : Component
{
    public SceneObject? Lock;
    public Colour AwakeDisc, AsleepDisc, AwakeInk, AsleepInk;

    [Child("Ring/Rect_Level")] protected readonly Image Rect_Level = null!;
    [Child("Text_Desc")] protected readonly Text Text_Desc = null!;

    [Child("Ring/Text_Index")] private readonly Text Text_Index = null!;

    private ConfArtifactSkill? m_ConfArtifactSkill;

    /// <summary>Fills one row for each skill and hides the rest. The action gets the skill's place, from 1, and its id.</summary>
    public static void Show<TRow>(TRow[] rows, ArtifactData artifact, Action<TRow, int, int> fill) where TRow : ArtifactSkillRow
    {
        foreach (var (index, row) in rows.Index()) fill(row, index + 1, artifact.SkillIds.ElementAtOrDefault(index));
    }

    public string GetSkillDesc() => m_ConfArtifactSkill switch
    {
        null => "",
        { skillValue: 0 } skill => GameText.Of(skill.skillDesc),
        var skill => GameText.Of(skill.skillDesc, ArmyGrowth.PercentOf(skill)),
    };

    public void SetSkillState(bool isLocked)
    {
        Rect_Level.Colour = isLocked ? AsleepDisc : AwakeDisc;
        Text_Desc.Colour = isLocked ? AsleepInk : AwakeInk;
        Lock?.Active = isLocked;
    }

    /// <summary>Without the artifact or one of the rows it hides itself.</summary>
    protected void Show(int index, ArtifactData? artifact, ConfArtifacts? kind, int skillId)
    {
        m_ConfArtifactSkill = skillId == 0 ? null : ConfArtifactSkill.Get(skillId);
        SceneObject.Active = artifact is not null && kind is not null && m_ConfArtifactSkill is not null;
        Text_Index.Value = $"{index}";
        Text_Desc.Value = GetSkillDesc();
        SetSkillState(artifact?.Rank < index);
    }
}
