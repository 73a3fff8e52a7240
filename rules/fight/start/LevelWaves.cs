namespace Tessaroon.Rules;

/// <summary>The waves of a campaign level, as the message that starts its fight lists them.</summary>
public static class LevelWaves
{
    public static List<DBattleRoundInfo> Of(ConfLevelData data)
    {
        int[][] waves = [data.enemyList1, data.enemyList2, data.enemyList3, data.enemyList4];
        return [.. waves.Take(data.battleNum).Select(Wave)];
    }

    private static DBattleRoundInfo Wave(int[] monsters, int index) =>
        new() { wave = index + 1, monsters = [.. monsters.Select(sn => new DBattleMonster { sn = sn })] };
}
