namespace Tessaroon.Client;

/// <summary>A titan as its tables describe it, with the health that is left; or the wait for the next one.</summary>
public sealed partial class AllianceTitanInfo
{
    public long AllianceId { get; init; }

    /// <summary>0 while none is up.</summary>
    public int Id { get; init; }

    public int CurHp { get; init; }
    public int HarpoonAttackNum { get; init; }
    public List<int> HarpoonNumConfig { get; init; } = [];

    /// <summary>Unix milliseconds: when the titan leaves or the next one comes. 0 for one that is done, -1 if there is no hunt.</summary>
    public long EndTime { get; init; }

    public ConfMonster? ConfMonster => GetConfMonster(Id);
    public string Name => GameText.Of(ConfMonster?.name);
    public string Model => ConfMonster?.model ?? "";
    public int MaxHp => ConfMonster?.hp ?? CurHp;

    /// <summary>How full the bar is.</summary>
    public float Health => MaxHp > 0 ? (float)CurHp / MaxHp : 0;

    public Sprite? LabelSprite => Label(1);
    public int Star => GetConfAllianceBoss(Id)?.star ?? 0;
    public TitanType Type => GetConfAllianceBoss(Id) is { challengeOrder: 0 } ? TitanType.Rare : TitanType.Ordinary;
    public ConfItem? DropConfItem => ConfItem.Get(GetConfAllianceBoss(Id)?.specialDropShow ?? 0);
    public Sprite? DropItemIconSprite => GameIcon.Of(IconType.Item, DropConfItem?.icon);

    public static ConfAllianceBoss? GetConfAllianceBoss(int id) => ConfAllianceBoss.Get(id);

    public static ConfMonster? GetConfMonster(int id)
    {
        if (GetConfAllianceBoss(id) is not { LevelDataId: var levelId }) return null;

        if (ConfLevelData.Get(levelId) is not { boss1: var monster })
        {
            Log.Error($"ConfLevelData is not find levelDataId:{levelId}");
            return null;
        }

        if (ConfMonster.Get(monster) is { } row) return row;
        Log.Error($"ConfMonster is not find bossId:{monster}");
        return null;
    }

    private Sprite? Label(int look) =>
        ConfMonster is { relation: var element } ? GameIcon.Of(IconType.BattleUIMatch, $"{element}_{look}") : null;
}
