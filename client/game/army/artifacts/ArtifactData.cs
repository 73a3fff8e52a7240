namespace Tessaroon.Client;

/// <summary>One of the player's artifacts, or one that is only shown. An artifact that changes is refilled in place.</summary>
public sealed class ArtifactData
{
    /// <summary>0 for a record that is made from the table alone.</summary>
    public int Id;

    public int Sn;
    public int Level;
    public int Exp;
    public bool Locked;

    /// <summary>How often it has evolved, and so how many of its skills are awake.</summary>
    public int Rank;

    public bool IsNew;

    public ConfArtifacts? ConfArtifacts { get; private set; }
    public ConfArtifactsUpLevel? ConfArtifactsUpLevel { get; private set; }

    /// <summary>The step to the next rank.</summary>
    public ConfArtifactsEvolve? ConfArtifactsEvolve { get; private set; }

    public ConfArtifactsBuffUp? ConfArtifactsBuffUp { get; private set; }
    public List<int> SkillIds { get; } = [];

    public int Power => ConfArtifacts is { } kind ? ArtifactStats.Power(kind, Level, Rank) : 0;
    public Stats Stats => ConfArtifacts is { } kind ? ArtifactStats.Of(kind, Level) : default;
    public int Hp => Stats.Health;
    public string Name => ConfArtifacts is { } kind ? GameText.Of(kind.name) : "";

    public bool CanLevelUp => Level < ConfArtifacts?.maxLevel;
    public bool CanEvolve => Rank < SkillIds.Count;

    /// <summary>0 at its top level.</summary>
    public int ExpToLeaveLevel => CanLevelUp ? ConfArtifactsUpLevel?.upgradeExp ?? 0 : 0;

    /// <summary>The percents that its level gives, besides its points.</summary>
    public List<(BuffKind Kind, int Value)> Specials => BuffKind.Given(BuffKind.OfArtifacts, ConfArtifacts?.buffUpID, Level);

    /// <summary>Nobody carries it; it is only there to be learnt from.</summary>
    public bool IsForLearning => ConfArtifacts?.exp == 1;

    public Sprite? IconSprite => GameIcon.Of(IconType.ArtifactIcon, ConfArtifacts?.icon);
    public Sprite? ItemIconSprite => GameIcon.Of(IconType.ArtifactIcon, ConfArtifacts?.itemIcon);
    [Uncalled] public Sprite? SmallIconSprite => GameIcon.Of(IconType.ArtifactIcon, ConfArtifacts?.smallIcon);

    /// <summary>The ordinary teams that use it, in ascending order.</summary>
    public List<int>? Teams => EditTeamNewModel.Instance.GetArtifactInTeamList(Id, true);

    /// <summary>Why it cannot be used up; null if it can.</summary>
    public Hindrance? Hindrance =>
        Teams is { Count: > 0 } ? Hindrance.InTeam
        : Locked ? Hindrance.Locked
        : EditTeamNewModel.Instance.IsArtifactInAllianceWarDefTeam(Id, true) ? new("alliance_war_artifact_in_war_team_txt", "Battle")
        : null;

    public static ArtifactData From(DEquipment record)
    {
        var artifact = new ArtifactData();
        artifact.SetArtifactData(record);
        return artifact;
    }

    public static int TeamSort(ArtifactData artifact) => TeamTag.SortKey(artifact.Teams);

    public void SetArtifactData(DEquipment record)
    {
        Locked = record.locked;
        IsNew = record.isNew;
        Fill(record.id, record.confId, record.level, record.exp, record.rank);
    }

    public void SetArtifactData(ArtifactData other)
    {
        Locked = other.Locked;
        IsNew = other.IsNew;
        Fill(other.Id, other.Sn, other.Level, other.Exp, other.Rank);
    }

    public void SetArtifactDataBySn(int sn, int level, int rank) => Fill(id: 0, sn, level, exp: 0, rank);

    /// <summary>At the level that its kind starts with. The level row stays that of level 1.</summary>
    public void SetArtifactDataBySn(int sn, int rank)
    {
        SetArtifactDataBySn(sn, level: 1, rank);
        Level = ConfArtifacts?.level ?? Level;
    }

    private void Fill(int id, int sn, int level, int exp, int rank)
    {
        Id = id;
        Sn = sn;
        Level = level;
        Exp = exp;
        Rank = rank;
        SkillIds.Clear();
        ConfArtifacts = ConfArtifacts.Get(sn);
        if (ConfArtifacts is not { } kind) return;
        ConfArtifactsUpLevel = ConfArtifactsUpLevel.Get(ArmyGrowth.LevelKey(kind, level));
        ConfArtifactsEvolve = ConfArtifactsEvolve.Get(ArmyGrowth.Key(kind.star, rank + 1));
        ConfArtifactsBuffUp = ConfArtifactsBuffUp.Get(sn);
        SkillIds.AddRange(ArtifactStats.SkillIds(kind));
    }
}
