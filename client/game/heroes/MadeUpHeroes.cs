namespace Tessaroon.Client;

/// <summary>Heroes without a server, for scenes and tests, once a <see cref="MadeUpPlayer"/> is logged in.</summary>
public static class MadeUpHeroes
{
    // Rows from this key on are the heroes whom players can have.
    private const int FirstRow = 10_000;

    /// <summary>Gives the player so many heroes with the ids from 1 on: each of the cast in turn, at various ranks and levels.</summary>
    public static HeroData[] Load(int count = 20)
    {
        var cast = ConfContractHero.array.FindAll(row => row.sn > FirstRow);
        return Load([.. Enumerable.Range(0, count).Select(index => Varied(cast[index % cast.Count], index))]);
    }

    public static HeroData[] Load(params DContractHero[] records)
    {
        var message = new SCContractHeroInit();
        message.hero.AddRange(records);
        new SCCheroHandler().OnSCContractHeroInit(message);
        return HeroModel.Instance.All;
    }

    public static DContractHero Record(long id, int sn, int level = 1, int rank = 1, int skillLevel = 1)
    {
        var record = HeroFormula.NewRecord(ConfContractHero.Get(sn)!, rank, level, skillLevel);
        record.id = id;
        return record;
    }

    private static DContractHero Varied(ConfContractHero row, int index)
    {
        var rank = Math.Max(1, row.maxTitle - 1 - (index % 2));
        var level = 1 + ((23 + (index * 7)) % HeroFormula.LevelCap(row, rank));
        var record = Record(index + 1, row.sn, level, rank, skillLevel: rank);
        record.exp = HeroFormula.LevelRow(LoadedRows.Instance, row, rank, level)?.upgradeExp * 3 / 5 ?? 0;
        return record;
    }
}
