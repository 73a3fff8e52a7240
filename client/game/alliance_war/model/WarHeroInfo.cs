namespace Tessaroon.Client;

/// <summary>One hero of a defence team, with his troop and artifact as widgets show them.</summary>
public sealed class WarHeroInfo
{
    private const string EmptyFrame = "Ui_alliance war_frame_002", DeadFace = "Ui_alliance war_frame_001", AnyFace = "HeroIcon_common";

    public int Sn { get; private set; }
    public int CurHp { get; private set; }

    /// <summary>The same as in the fight.</summary>
    public int MaxHp { get; private set; }

    /// <summary>In the team, from 1.</summary>
    public int Position { get; private set; }

    public int TroopSn { get; private set; }
    public int TroopLevel { get; private set; }
    public int ArtifactSn { get; private set; }
    public int ArtifactLevel { get; private set; }
    public int ArtifactRank { get; private set; }
    public HeroData? HeroData { get; private set; }
    public TroopData? TroopData { get; private set; }
    public ArtifactData? ArtifactData { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float Health => MaxHp <= 0 ? 0 : Math.Clamp((float)CurHp / MaxHp, 0, 1);

    /// <summary>With troop and artifact.</summary>
    public int TeamPower => HeroData is null ? 0 : LineUps.PowerOf(HeroData, TroopSn);

    public Sprite? AvatarBgSprite
    {
        get
        {
            if (CurHp > 0 && Row is null) return null;
            var frame = CurHp > 0 ? Find(IconType.HeroFrame, Element?.avatarBg) : null;
            return frame ?? GameIcon.Of(IconType.Alliance, EmptyFrame);
        }
    }

    [Uncalled]
    public Sprite? BgSprite => Find(IconType.HeroFrame, Element?.cardFrameImage);

    public Sprite? IconSprite
    {
        get
        {
            if (CurHp < 1) return GameIcon.Of(IconType.Alliance, DeadFace);
            var face = Row is { } row ? Find(IconType.HeroIcon, HeroData.GetHeroIcon(row, isMutation: false)) : null;
            return face ?? GameIcon.Of(IconType.Alliance, AnyFace);
        }
    }

    private ConfContractHero? Row => ConfContractHero.Get(Sn);

    private ConfRelation? Element => ConfRelation.Get(Row?.relation ?? 0);

    public static WarHeroInfo From(DWarGridHero record)
    {
        var hero = new WarHeroInfo();
        hero.SetWarHeroInfo(record);
        return hero;
    }

    public void SetWarHeroInfo(DWarGridHero? record)
    {
        if (record is null) return;

        if (record.hero is { } placed) Place(placed);
        CurHp = record.hp;
    }

    /// <summary>For a patch: <see cref="MaxHp"/> has the talents in it already.</summary>
    [Uncalled]
    public void AddTalentsBonus(Dictionary<TalentModel.StatType, int> bonuses)
    {
        var percent = 100 + (bonuses.GetValueOrDefault(TalentModel.StatType.HpRate) / 100);
        MaxHp = (MaxHp * percent / 100) + bonuses.GetValueOrDefault(TalentModel.StatType.HpNum);
    }

    private static Sprite? Find(IconType set, string? name) => name is null ? null : AssetManager.Instance.FindSprite(set, name);

    private void Place(DMatchHero placed)
    {
        Sn = placed.hero?.confId ?? 0;
        Position = placed.position;
        TroopSn = placed.troopSn;
        TroopLevel = placed.troopLevel;
        ArtifactSn = placed.equipmentSn;
        ArtifactLevel = placed.equipmentLevel;
        ArtifactRank = placed.equipmentRank;
        HeroData = new();
        HeroData.InitData(placed.hero ?? new(), TroopSn, TroopLevel, ArtifactSn, ArtifactLevel, ArtifactRank, curhp: 0);
        TroopData = HeroData.carryTroop;
        ArtifactData = HeroData.carryArtifact;
        MaxHp = FighterCards.OfDefender(LoadedRows.Instance, placed)?.Health ?? 0;
    }
}
