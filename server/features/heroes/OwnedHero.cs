namespace Tessaroon.Server;

/// <summary>One hero as the server keeps him. Stats are not kept; they follow from the row.</summary>
public sealed class OwnedHero
{
    public long Id { get; set; }

    public int RowSn { get; set; }

    public int Rank { get; set; } = 1;

    public int Level { get; set; } = 1;

    public int Exp { get; set; }

    public int SkillLevel { get; set; } = 1;

    /// <summary>The learned cells of <see cref="ConfTalentGrid"/>, in the order of learning.</summary>
    public List<int> Talents { get; set; } = [];

    /// <summary>The player has not looked at the list since he came.</summary>
    public bool IsNew { get; set; }

    /// <summary>An empty row if the tables no longer have it.</summary>
    internal ConfContractHero Row => GameRows.Shipped.Get<ConfContractHero>(RowSn) ?? new() { sn = RowSn };

    internal int TotalLevel => HeroFormula.TotalLevel(Row, Rank, Level);

    internal int Power => HeroFormula.Power(GameRows.Shipped, Describe(), Row);

    internal int TeamCost => HeroFormula.TeamCost(GameRows.Shipped, Row, Rank);

    /// <summary>A hero who has come so far, or as far as he can, with one skill level for each rank. He belongs to nobody yet.</summary>
    public static OwnedHero At(int rowSn, int totalLevel)
    {
        var hero = new OwnedHero { RowSn = rowSn, Level = Math.Max(1, totalLevel) };
        var row = hero.Row;
        while (hero.Rank < row.maxTitle && hero.Level > HeroFormula.LevelCap(row, hero.Rank))
        {
            hero.Level -= HeroFormula.LevelCap(row, hero.Rank);
            hero.Rank++;
        }

        hero.Level = Math.Min(hero.Level, HeroFormula.LevelCap(row, hero.Rank));
        hero.SkillLevel = hero.Rank;
        return hero;
    }

    /// <summary>The record that the owner and other players see.</summary>
    public DContractHero Describe()
    {
        var record = HeroFormula.NewRecord(Row, Rank, Level, SkillLevel);
        record.id = Id;
        record.exp = Exp;
        record.isNew = IsNew;
        record.talents.AddRange(Talents);
        return record;
    }
}
